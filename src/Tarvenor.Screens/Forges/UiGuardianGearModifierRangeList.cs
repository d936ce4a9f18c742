/*
 * Fills each row from one ModifierRange, then asks the asset database whether its target counts as
 * a city bonus, which decides the row's second text.
 */
using Tarvenor.Services.Assets;
using Tarvenor.Ui.Widgets.Lists;
using static Tarvenor.Model.Gear.GuardianGearDefinitionData;

namespace Tarvenor.Ui.Screens.Forges;

/// <summary>The possible bonuses of a plan.</summary>
public sealed class UiGuardianGearModifierRangeList : UiSimpleListBase<UiGuardianGearModifierRange, ModifierRange>
{
    protected override void SetValues(UiGuardianGearModifierRange entry, ModifierRange item)
    {
        entry.SetModifierRange(item);
        entry.SetIsCityGuardianModifier(GameAssetDatabaseManager.IsModifierTargetCityModifier(item.ModifierTarget));
    }
}
