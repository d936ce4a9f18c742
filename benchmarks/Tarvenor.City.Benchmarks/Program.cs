using Tarvenor.Benchmarks;

bool fastEnough = args switch
{
    [] => FrameTimes.Report() & OpeningTimes.Report() & MapFrames.Report() & MapVisits.Report(),
    ["frames"] => FrameTimes.Report(),
    ["map"] => MapFrames.Report(),
    ["visits"] => MapVisits.Report(),
    ["dialogs"] => OpeningTimes.Report(),
    ["dialog", var name] => OpeningTimes.Measure(name),
    _ => throw new ArgumentException("frames, map, visits, dialogs, or dialog and its name"),
};
return fastEnough ? 0 : 1;
