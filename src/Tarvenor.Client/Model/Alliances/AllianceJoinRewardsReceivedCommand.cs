/*
 * Pushes an unboxing overlay with the rewards from the injected message, copied into a collection
 * of its own; without an overlay stack, nothing is shown.
 */
using Tarvenor.Ui.Data.Rewards;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Model.Alliances;

/// <summary>Shows what the player got for joining an alliance.</summary>
public sealed class AllianceJoinRewardsReceivedCommand : Command
{
    [Inject] public Resp.AllianceJoinRewards JoinRewards { get; set; }

    public override void Execute() => UiView.OverlayStack?.Push(
        OverlayType.Unboxing, new UiUnboxingData(UiTextTools.Localize("base.alliances.joinrewards_headline"), [.. JoinRewards.rewards]));
}
