/*
 * Starts the service on PORT, or 4100 if unset, and logs the port that listen returned.
 */
import { createPracticeService } from './server';

const start = async () => {
  const port = await createPracticeService().listen(Number(process.env.PORT ?? 4100));
  console.log(`Practice service: http://localhost:${port}/`);
};

void start();
