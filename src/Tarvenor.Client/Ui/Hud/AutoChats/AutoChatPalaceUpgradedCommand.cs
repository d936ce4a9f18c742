/*
 * Posts the palace's level when the building in the injected slot is a palace; if no building is
 * found there, or a different one, nothing is posted.
 */
using Tarvenor.Model.AutoChats;
using Tarvenor.Model.Buildings;

namespace Tarvenor.Ui.Hud.AutoChats;

public sealed class AutoChatPalaceUpgradedCommand : AutoChatCommand
{
    [Inject] public int SlotId { get; set; }
    [Inject] public BuildingsModel BuildingsModel { get; set; }

    public override void Execute()
    {
        if (BuildingsModel.GetBySlotId(SlotId) is { buildingType: Shr.BuildingType.BuildingType_PALACE } palace)
            SendAutoMessage(AutoChatConstants.KEY_PALACE_UPGRADED, Plain(palace.level));
    }
}
