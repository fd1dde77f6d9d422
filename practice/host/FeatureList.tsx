import { addressTurningOver, features } from './features';

/** The app reads its features when it starts, so that each change starts it anew. */
export const FeatureList = () => (
  <details>
    <summary>Features</summary>
    <div className="settings">
      {features().map(feature => (
        <label key={feature.flag}>
          {feature.flag}
          <input
            type="checkbox"
            checked={feature.isOn}
            onChange={() => window.location.assign(addressTurningOver(feature))}
          />
        </label>
      ))}
    </div>
  </details>
);
