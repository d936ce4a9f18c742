using Tarvenor.Engine.Testing;
using Tarvenor.Services.Trackers;

namespace Tarvenor.Client.Tests.Services.Trackers;

public sealed class ErrorTrackingTests
{
    [Fact]
    public void Each_fault_is_written_once_with_what_came_before()
    {
        using var rig = new TestRig();
        ErrorTracking.Initialize();
        for (int i = 0; i < 60; i++) ErrorTracking.Log($"step {i};");
        EngineLog.Write(LogLevel.Warning, null, "no {0};", "icon");
        var fault = new InvalidOperationException("broken");
        EngineLog.Report(fault);
        EngineLog.Report(fault);
        string[] lines = File.ReadAllLines(Path.Combine(Device.DataFolder, ErrorTracking.FileName));
        Assert.Single(lines, l => l.Contains("broken"));
        Assert.DoesNotContain(lines, l => l.Contains("step 10;"));
        Assert.Contains(lines, l => l.Contains("step 11;"));
        Assert.Contains(lines, l => l.Contains("no icon;"));
        rig.Errors.Clear();
    }
}
