/*
 * Runs both server benchmarks on one world and exits with 1 if a goal is missed.
 */
using Tarvenor.Benchmarks;

await using var world = await BusyWorld.Create();
bool fastEnough = await AnswerTimes.Report(world);
await world.Stop();
// The single & runs the second benchmark even if the first missed its goal.
return fastEnough & await StartTimes.Report(world.Folder) ? 0 : 1;
