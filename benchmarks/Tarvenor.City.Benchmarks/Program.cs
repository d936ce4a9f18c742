/*
 * Runs the benchmarks that the arguments choose and turns their verdict into the exit code.
 */
using Tarvenor.Benchmarks;

// The single & runs the remaining reports even after one has failed.
bool fastEnough = args switch
{
    [] => FrameTimes.Report() & OpeningTimes.Report() & MapFrames.Report() & MapVisits.Report() & ListScrolling.Report(),
    ["frames"] => FrameTimes.Report(),
    ["map"] => MapFrames.Report(),
    ["visits"] => MapVisits.Report(),
    ["software"] => SoftwareFrames.Report(),
    ["list"] => ListScrolling.Report(),
    ["dialogs"] => OpeningTimes.Report(),
    ["dialog", var name] => OpeningTimes.Measure(name),
    _ => throw new ArgumentException("frames, map, visits, software, list, dialogs, or dialog and its name"),
};
return fastEnough ? 0 : 1;
