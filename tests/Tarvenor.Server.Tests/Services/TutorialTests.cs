/*
 * Plays the tutorial through the server's own requests and checks who gets it. One test follows
 * the block order from the static data, finishing steps until the server names no further
 * onboarding block, then returns a day later. The other creates the state of a player who first
 * logged in while onboarding was off. Both change server conditions through Restart and log in
 * again afterwards.
 */
using Tarvenor.Server.Core;
using static Tarvenor.Proto.Shared.PlayerTutorialStatus;

namespace Tarvenor.Server.Tests.Services;

/// <summary>Tests that only new players get the onboarding.</summary>
public sealed class TutorialTests : ServerTest
{
    bool _hasOnboarding = true;

    /// <summary>
    /// Reads the field at the moment of the call, so a test must set it before Restart for the
    /// server to see the change.
    /// </summary>
    protected override ServerOptions Configure(ServerOptions options) => options with { Onboarding = _hasOnboarding };

    Task<Resp.TutorialState> Finish(string step) => Player.Ask<Resp.TutorialState>("tutorial/stepFinished", new Req.TutorialStepFinished { stepId = step });

    [Fact]
    public async Task Blocks_follow_each_other_until_the_player_is_on_his_own()
    {
        await Player.LogIn();
        var blocks = (await Player.Ask<Resp.StaticStartupDataWithHash>("load/static")).data!.tutorialData!.blocks;
        var state = (await State()).tutorialState!;
        Assert.Equal(blocks[0].id, state.currentBlockId);
        // An unknown step must be answered with an error; the loop below then starts from the
        // state read before it.
        Assert.IsType<Resp.GameError>(await Player.Ask("tutorial/stepFinished", new Req.TutorialStepFinished { stepId = "NO_STEP" }));

        var played = new List<string>();
        while (state.currentBlockId != "")
        {
            played.Add(state.currentBlockId);
            foreach (var step in blocks.Single(b => b.id == state.currentBlockId).steps)
            {
                // The state is replaced after every step, so this proves that a block stays
                // current until its last step is finished.
                Assert.Equal(played[^1], state.currentBlockId);
                state = await Finish(step.id);
            }
            Assert.Equal(played, state.finishedBlocks);
        }
        // Only onboarding blocks may have been played, in the order of the static data.
        Assert.Equal(blocks.Where(b => b.tutorialType == Resp.TutorialType.TutorialType_ONBOARDING).Select(b => b.id), played);
        Assert.Equal(PlayerTutorialStatus_IN_GAME, (await State()).playerInfo!.tutorialStatus);

        await Restart(hoursLater: 25);                  // the shield of the first day has ended
        await Player.LogIn();
        Assert.Equal("TUTO_BLOCK_OBELISK", (await State()).tutorialState!.currentBlockId);
    }

    [Fact]
    public async Task Players_who_came_without_a_tutorial_are_left_in_peace()
    {
        _hasOnboarding = false;
        await Restart();
        await Player.LogIn();
        // Onboarding is now on for a player who already exists, which must not start it for them.
        _hasOnboarding = true;
        await Restart();
        await Player.LogIn();
        var state = await State();
        Assert.Equal((PlayerTutorialStatus_DISABLED, ""), (state.playerInfo!.tutorialStatus, state.tutorialState!.currentBlockId));
    }
}
