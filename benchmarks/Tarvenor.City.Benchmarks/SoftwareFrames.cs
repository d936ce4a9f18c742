using System.Diagnostics;
using Tarvenor.CityScene.Cameras;
using Tarvenor.Frame;

namespace Tarvenor.Benchmarks;

/// <summary>The frame rates of map and city with software rendering: lowest quality, 1280 × 720, with a moving camera.</summary>
static class SoftwareFrames
{
    const double GOAL = 30;
    const int TURNS = 3, FRAMES = 60;

    public static bool Report()
    {
        using var game = new RunningGame(inSoftware: true);
        if (!Device.Graphics.IsSoftware) throw new InvalidOperationException("a graphics card draws here; with Mesa, set LIBGL_ALWAYS_SOFTWARE=1");
        game.EnterCity();
        List<(double Wall, double Processor)> city = [], map = [];
        for (int turn = 0; turn <= TURNS; turn++)
        {
            city.Add(Measure(game, () => CameraOrbital.Instance!.SetMovement(new(0.5f, 0))));
            game.SwitchTo(GameConfig.SCENE_WORLDMAP);
            map.Add(Measure(game, () => RunningGame.MapCamera.MoveCamera(new(0.1f, 0, 0))));
            game.SwitchTo(GameConfig.SCENE_ORBIT);
        }
        Print("city", city);
        double rate = Print("map", map);
        return Goal.Judge(rate >= GOAL, $"the map holds {GOAL} frames a second in software", $"{rate:0}");
    }

    /// <summary>Returns milliseconds per frame: elapsed time, and CPU time of all cores.</summary>
    static (double Wall, double Processor) Measure(RunningGame game, Action move)
    {
        game.Step(20);
        long start = Stopwatch.GetTimestamp();
        var used = Environment.CpuUsage.TotalTime;
        for (int i = 0; i < FRAMES; i++)
        {
            move();
            game.Step(1);
        }
        return (Stopwatch.GetElapsedTime(start).TotalMilliseconds / FRAMES, (Environment.CpuUsage.TotalTime - used).TotalMilliseconds / FRAMES);
    }

    /// <summary>Returns the frames per second. The first rotation is skipped, because it includes the compilation of code and shaders.</summary>
    static double Print(string scene, List<(double Wall, double Processor)> turns)
    {
        double rate = 1000 / turns.Skip(1).Average(turn => turn.Wall);
        Console.WriteLine($"  {scene,-5} {rate,4:0} frames a second, {turns.Skip(1).Average(turn => turn.Processor),5:0.0} ms of processor time a frame");
        return rate;
    }
}
