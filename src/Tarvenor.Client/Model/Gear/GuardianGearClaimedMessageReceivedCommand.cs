using Tarvenor.Ui.Data.Rewards;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Model.Gear;

/// <summary>Shows the piece that the player has claimed from the forge. The model gets it through a push.</summary>
public sealed class GuardianGearClaimedMessageReceivedCommand : Command
{
    [Inject] public Resp.ClaimedGuardianGear Claimed { get; set; }

    public override void Execute()
    {
        if (Claimed.claimedGear is not { } gear) return;
        UiView.OverlayStack?.Push(OverlayType.Unboxing, new UiUnboxingData(new GuardianGear(gear), UiTextTools.Localize("base.crafting.item_completed")));
    }
}
