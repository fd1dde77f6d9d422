export interface PortfolioSegmentsState {
  readonly portfolioSegments: readonly unknown[];
}

export const initialPortfolioSegmentsState: PortfolioSegmentsState = { portfolioSegments: [] };

export const portfolioSegmentsReducer = (state = initialPortfolioSegmentsState) => state;
