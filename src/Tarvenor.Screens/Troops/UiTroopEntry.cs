/*
 * Draws one troop type from its amount in the city and from the restriction on training a single
 * one without premium. UiTroopList assigns the type while it refills, and reads it back for clicks
 * and searches. Later changes to divine powers, troops or city resources refresh the row through
 * the events registered in its first frame.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Troops;

namespace Tarvenor.Ui.Screens.Troops;

/// <summary>A row of the barracks' list: a kind of troop, how many stand in the city, and what keeps the player from training one.</summary>
public sealed class UiTroopEntry : UiListEntry
{
    const UiTroopRestriction LOCKS = UiTroopRestriction.DivinePowerNotYetActivated | UiTroopRestriction.BuildingLocked;

    UiTroopId m_troopType;

    [Authored] public RowPart m_row;
    [Authored] public UiTroopSlot3 m_troopSlot;
    [Authored] public Text m_troopSubline;

    public UiTroopId GetTroopType() => m_troopType;

    public void SetTroopType(UiTroopId type)
    {
        // A refill that assigns the same type again causes no refresh here; new data for it comes
        // in through the events.
        if (type == m_troopType) return;
        m_troopType = type;
        NotifyDirty(delayedUpdate: false);
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (m_troopType == UiTroopId.INVALID) return;
        var troops = Data.TroopDataProvider;
        var restriction = Data.TroopRestrictionProvider.GetTroopRestriction(m_troopType, 1, premium: false);
        m_troopSlot.SetTroopType(m_troopType, troops.GetAmountInCity(m_troopType));
        m_troopSlot.Locked = (restriction & LOCKS) != 0;
        // Locks close the row and also mark the slot, while CannotBeProduced closes the row only.
        // With TooManyTasksActive alone the row stays open in its normal colour, but the subline
        // still names the restriction instead of the attribute.
        m_row.Closed = (restriction & (LOCKS | UiTroopRestriction.CannotBeProduced)) != 0;
        m_troopSubline.Color = m_row.Closed ? Theme.Warning : Theme.Sand300;
        m_troopSubline.Value = restriction == UiTroopRestriction.None
            ? UiTextTools.GetTroopAttributeText(troops.GetAttribute(m_troopType), plural: true)
            : UiTextTools.GetTroopRestrictionShort(restriction, troops.IsFortification(m_troopType));
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.DivinePowersData | UiLogicEventType.TroopData | UiLogicEventType.CityResources);
    }
}
