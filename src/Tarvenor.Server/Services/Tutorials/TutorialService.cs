/*
 * Keeps the list of tutorial blocks that a player has finished and works out the current one from
 * it. A reported step is looked up in the blocks of the static data, and a block is stored only
 * when its last step arrives. The current block is never stored: Current derives it from the
 * player's status, the finished blocks and the city's shield each time State builds an answer.
 * Tell puts the same state into the startup data.
 */
using Tarvenor.Server.Core.Pushing;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Cities;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Response.TutorialType;
using static Tarvenor.Proto.Shared.PlayerTutorialStatus;

namespace Tarvenor.Server.Services.Tutorials;

/// <summary>Stores the tutorial blocks that each player has finished, and determines the next one.</summary>
[GameService("tutorial")]
sealed class TutorialService(World world, PlayerBook players, CityBook cities, StaticDataBook definitions) : IPlayerPart
{
    IEnumerable<Resp.TutorialBlock> Blocks => definitions.Data.tutorialData?.blocks ?? [];

    /// <summary>A block is finished with its last step. After the onboarding, clients start the blocks by themselves.</summary>
    [Method("stepFinished")]
    Answer FinishStep(long player, Req.TutorialStepFinished request, PushQueue push)
    {
        // The request names a step but not its block, so the block is found through its steps. A
        // step id that is in no block is refused.
        var block = Blocks.FirstOrDefault(b => b.steps.Any(step => step.id == request.stepId)) ?? throw Refusal.UnknownId();
        // Earlier steps change nothing. The check against the finished blocks keeps a repeated
        // request from storing the id twice.
        if (block.steps[^1].id == request.stepId && !Finished(player).Contains(block.id)) Finish(player, block.id);
        // This must come after Finish, because NextOfOnboarding has to see the block that was just
        // stored. Otherwise the last onboarding block would still count as open and the status
        // would not change.
        if (players.Get(player).TutorialStatus == PlayerTutorialStatus_ONBOARDING && NextOfOnboarding(player) == null)
        {
            players.Edit(player).TutorialStatus = PlayerTutorialStatus_IN_GAME;
            push.Save(player, players.Info(player));
        }
        return State(player);
    }

    /// <summary>Called when the client has started a block by itself. Nothing is stored until the block is finished.</summary>
    [Method("clientBlockTrigger")]
    Answer NoteTrigger(long player, Req.TutorialBlockClientTrigger request) => State(player);

    public void Tell(long player, Resp.DynamicStartupData state) => state.tutorialState = State(player);

    Resp.TutorialState State(long player) => new() { currentBlockId = Current(player) ?? "", finishedBlocks = [.. Finished(player)] };

    /// <summary>
    /// In the game, the obelisk block becomes current once the city's shield has run out, and stays
    /// so until it is finished.
    /// </summary>
    string? Current(long player) => players.Get(player).TutorialStatus switch
    {
        PlayerTutorialStatus_ONBOARDING => NextOfOnboarding(player),
        PlayerTutorialStatus_IN_GAME when !Finished(player).Contains(TutorialChapter.OBELISK) && cities.Get(player).ShieldUntil <= world.Now =>
            TutorialChapter.OBELISK,
        _ => null,
    };

    /// <summary>
    /// The result is null if no onboarding block is left, which also holds if the static data has
    /// no blocks.
    /// </summary>
    string? NextOfOnboarding(long player) =>
        Blocks.Where(b => b.tutorialType == TutorialType_ONBOARDING && !Finished(player).Contains(b.id)).MinBy(b => b.order)?.id;

    IReadOnlyList<string> Finished(long player) => world.Table<TutorialRow>().Get(player)?.Finished ?? [];

    /// <summary>
    /// The row is created with the first finished block. Until then, Finished treats the missing
    /// row as an empty list.
    /// </summary>
    void Finish(long player, string block)
    {
        var row = world.Table<TutorialRow>().Get(player) ?? world.Table<TutorialRow>().Add(player, "", new());
        world.Table<TutorialRow>().Edit(row).Finished.Add(block);
    }
}
