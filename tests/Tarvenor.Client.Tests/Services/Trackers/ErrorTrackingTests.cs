using Tarvenor.Engine.Testing;
using Tarvenor.Frame.Logins;
using Tarvenor.Frame.WorldSelection;
using Tarvenor.Net.Push;
using Tarvenor.Services.Logging;
using Tarvenor.Services.Trackers;
using Tarvenor.Ui.Data.Flags;

namespace Tarvenor.Client.Tests.Services.Trackers;

public sealed class ErrorTrackingTests : IDisposable
{
    readonly TestRig m_rig = new();

    public ErrorTrackingTests()
    {
        ErrorLog.Open();
        ErrorTracking.Log("too early");
        var world = new CurrentWorldModel();
        world.Initialize(new() { worldId = "delta1" });
        var tracker = new FaultbeamErrorTracker
        {
            LoginCompletedSignal = new LoginCompletedSignal(),
            CurrentWorldDataProvider = new CurrentWorldDataProvider { CurrentWorldModel = world },
        };
        tracker.PostConstruct();
        tracker.LoginCompletedSignal.Dispatch();
        ErrorTracking.Initialize(tracker);
    }

    static string Written => File.ReadAllText(Path.Combine(Device.DataFolder, ErrorLog.FileName));

    public void Dispose()
    {
        m_rig.Errors.Clear();
        m_rig.Dispose();
    }

    [Fact]
    public void Each_fault_is_written_once_with_what_came_before()
    {
        for (int i = 0; i < 60; i++) ErrorTracking.Log($"step {i};");
        EngineLog.Write(LogLevel.Warning, null, "<color=#FF0000FF>no {0};</color>", "icon");
        var fault = new InvalidOperationException("broken");
        EngineLog.Report(fault);
        EngineLog.Report(fault);
        string[] lines = Written.Split('\n');
        Assert.Single(lines, l => l.Contains("broken"));
        Assert.Contains("[World: delta1]", lines[0]);
        Assert.DoesNotContain(lines, l => l.Contains("step 10;"));
        Assert.Contains(lines, l => l.Contains("step 11;"));
        Assert.Contains(lines, l => l.EndsWith(" no icon;"));
    }

    [Fact]
    public void A_record_has_a_name_without_blanks_and_the_stack_of_its_caller()
    {
        ErrorTracking.LogFormat("broken {1}", "format");
        ErrorTracking.RecordException("Duplicate Building", "twice", "");
        var record = Assert.IsType<RecordedException>(Assert.Single(m_rig.Errors));
        Assert.Equal(("Duplicate_Building", "twice\n. Passed Exception: No exception provided\n"), (record.Name, record.Message));
        Assert.StartsWith("   at Duplicate Building.ReportCustomException()\n", record.StackTrace);
        Assert.Contains(nameof(A_record_has_a_name_without_blanks_and_the_stack_of_its_caller), record.StackTrace);
        Assert.Contains("broken {1}", Written);
        Assert.DoesNotContain("too early", Written);
    }

    [Fact]
    public void A_logged_exception_is_recorded_with_its_causes_and_its_data()
    {
        Logger.Exception(this, "Nothing", null);
        Logger.Exception(this, "In the queue", new InvalidDataException(" Bad answer : 7", new IOException("cut")) { Data = { ["url"] = "city" } });
        Assert.Equal("Bad_answer", Assert.IsType<RecordedException>(Assert.Single(m_rig.Errors)).Name);
        Assert.Matches(@"(?s)In the queue: .*, caused by System.IO.IOException: cut.*Data: url -> city", Written);
    }

    [Fact]
    public void Events_are_steps_and_name_no_device()
    {
        LuminaAnswers.LogLoginError(LuminaAnswers.LoginErrorType.Banned);
        LuminaAnswers.LogLoginError((LuminaAnswers.LoginErrorType)9);
        LuminaAnswers.LogChat((LuminaAnswers.ChatLogType)9);
        LuminaAnswers.LogLogout(LuminaAnswers.LogoutType.StaticDataChanged, GiveUpState.InGame);
        LuminaAnswers.LogLogout(LuminaAnswers.LogoutType.GiveUp, GiveUpState.ApplicationResume);
        LuminaAnswers.LogDelayedResponse("http://localhost/city?deviceId=abc");
        LuminaAnswers.LogBackendError(3, 12, "Full");
        EngineLog.Report(new InvalidOperationException());
        Assert.Equal(
        [
            "Login Error, Reason: Banned", "Login Error", "Logout, Reason: GiveUp Application Resume",
            "Waiting for delayed response, Reason: http://localhost/city", "Backend Game Error, Error Code: 3-12:\"Full\"",
        ], Written.Split('\n').Where(l => l.StartsWith("  ")).Select(l => l.Split(' ', 4)[3]));
    }
}
