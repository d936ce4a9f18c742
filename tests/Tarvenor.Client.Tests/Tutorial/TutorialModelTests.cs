using Tarvenor.Client.Tests.Model;
using Tarvenor.Frame.StartupData;
using Tarvenor.Tutorial;
using static Tarvenor.Proto.Response.TutorialType;

namespace Tarvenor.Client.Tests.Tutorial;

/// <summary>The blocks O1 and O2 belong to the onboarding, and G3, G4 and G5 to the game. Each one has the steps 1 and 2.</summary>
public sealed class TutorialModelTests : IDisposable
{
    readonly FeatureRig _rig = new();

    public TutorialModelTests()
    {
        var data = new Resp.TutorialData();
        foreach (string id in new[] { "O1", "O2", "G3", "G4", "G5" })
        {
            var block = new Resp.TutorialBlock { id = id, order = id[1] - '0', tutorialType = id[0] == 'O' ? TutorialType_ONBOARDING : TutorialType_IN_GAME };
            block.steps.AddRange([new() { id = id + ".1" }, new() { id = id + ".2" }]);
            data.blocks.Add(block);
        }
        _rig.Push<IStartupDataService>(new Resp.StaticStartupDataWithHash { hash = "a", data = new() { tutorialData = data } });
        _rig.Get<TutorialCurrentBlockChangedSignal>().AddListener(() => _rig.Journal.Add(Now));
        _rig.Get<TutorialCurrentStepChangedSignal>().AddListener(() => _rig.Journal.Add(Now));
        _rig.Get<OnboardingTutorialFinishedSignal>().AddListener(() => _rig.Journal.Add("onboarding over"));
    }

    TutorialModel Model => _rig.Get<TutorialModel>();
    string Now => Model.GetCurrentStep()?.id ?? Model.CurrentBlock?.id ?? "idle";
    string Story => string.Join(", ", _rig.Journal);

    public void Dispose() => _rig.Dispose();

    [Theory]
    [InlineData("O1", "", 4, "O1.2, O2.1, O2.2, onboarding over", "idle")]
    [InlineData("O1", "O2", 2, "O1.2, onboarding over", "idle")]             // The other was played before, but its answer was lost.
    [InlineData("G3", "", 2, "G3.2", "idle")]                                // In-game blocks do not follow each other by order.
    [InlineData("gone", "", 0, "", "idle")]
    public void Blocks_run_in_their_order(string first, string finished, int steps, string story, string end)
    {
        Start(first, finished);
        Finish(steps);
        Assert.Equal((story, end), (Story, Now));
    }

    [Fact]
    public void Blocks_of_the_server_wait_for_the_current_one()
    {
        Start("G3");
        foreach (string id in new[] { "G4", "G5", "G4", "G3", "O1", "gone" }) Receive(id);
        Finish(2);
        Receive("G5", "G3", "G5");              // Finished elsewhere meanwhile.
        Finish(2);
        Assert.Equal(("G3.2, G4.1, G4.2", "idle"), (Story, Now));
    }

    [Fact]
    public void A_late_answer_does_not_start_a_finished_block_again()
    {
        Start("G3");
        Finish(2);
        Receive("G3");
        Assert.Equal("idle", Now);
        Receive("G4", "G3");
        Assert.Equal("G4.1", Now);
    }

    [Fact]
    public void An_interrupted_block_comes_again_from_its_first_step()
    {
        Start("O1");
        Finish(1);
        Model.SetCurrentBlockImmediate("G4", "", insertCurrentBlock: true);
        Model.SetCurrentBlockImmediate("G4", "G4.2", insertCurrentBlock: true);
        Finish(1);
        Assert.Equal("O1.2, G4.1, G4.2, O1.1", Story);
    }

    void Start(string current, params string[] finished) => Model.Initialize(State(current, finished));
    void Receive(string current, params string[] finished) => _rig.Push<ITutorialService>(State(current, finished));

    void Finish(int steps)
    {
        for (int i = 0; i < steps; i++) Model.FinishCurrentStep();
    }

    static Resp.TutorialState State(string current, string[] finished)
    {
        var state = new Resp.TutorialState { currentBlockId = current };
        state.finishedBlocks.AddRange(finished.Where(id => id != ""));
        return state;
    }
}
