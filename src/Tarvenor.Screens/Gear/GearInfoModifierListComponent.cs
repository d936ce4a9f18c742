/*
 * Fills each row with one modifier and its factor, which the row multiplies by 100, so 0.05 is
 * shown as 5 percent.
 */
using Tarvenor.Model.Gear;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Gear;

/// <summary>The bonuses of a piece of gear.</summary>
public sealed class GearInfoModifierListComponent : UiSimpleListBase<GearInfoModifierComponent, GuardianGearModifier>
{
    protected override void SetValues(GearInfoModifierComponent entry, GuardianGearModifier item) => entry.SetContent(item, item.Factor);
}
