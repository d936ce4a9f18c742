using Tarvenor.Benchmarks;

bool fastEnough = args switch
{
    [] => FrameTimes.Report() & OpeningTimes.Report(),
    ["frames"] => FrameTimes.Report(),
    ["dialogs"] => OpeningTimes.Report(),
    ["dialog", var name] => OpeningTimes.Measure(name),
    _ => throw new ArgumentException("frames, dialogs, or dialog and its name"),
};
return fastEnough ? 0 : 1;
