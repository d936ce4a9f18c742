/*
 * Fills the details of one troop type from the troop data. UiTroopInfoBarracks assigns the type
 * through SetTroopType, which asks for a refresh without delay; after that, troop data events
 * repeat the same refresh for the stored type. The lock on the card is not set here but by that
 * page, which knows the divine power behind it.
 */
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Troops;
using Tarvenor.Ui.Widgets.Values;

namespace Tarvenor.Ui.Screens.Troops;

/// <summary>The details of one kind of troop: its card, tier, description and values, with the player's modifiers applied.</summary>
public sealed class UiTroopInfo : UiServerDrivenView
{
    UiTroopId m_troopType;

    [Authored] public UiTroopSlot3 m_troopCard;
    [Authored] public UiTierLevelFrame m_tierFrame;
    [Authored] public Text m_attribute;
    [Authored] public Text m_amount;
    [Authored] public Text m_description;
    [Authored] public UiServerPropertyGroup m_serverPropertyGroup;
    [Authored] public SceneObject m_troopOnlyAttributes;
    [Authored] public SceneObject m_fortificationOnlyAttributes;

    public void SetTroopType(UiTroopId type)
    {
        m_troopType = type;
        NotifyDirty(delayedUpdate: false);
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // Until a type has been assigned, an update leaves the texts and the card untouched.
        if (m_troopType == UiTroopId.INVALID) return;
        var troops = Data.TroopDataProvider;
        int amount = troops.GetAmountInCity(m_troopType);
        m_troopCard.SetTroopType(m_troopType, -1, amount);
        m_tierFrame.SetTierFromTroop(m_troopType);
        m_attribute.Value = UiTextTools.GetTroopAttributeText(troops.GetAttribute(m_troopType), plural: true);
        m_amount.Value = UiTextTools.Fill("base.troops.x_in_city", UiTextTools.FormatTroopAmount(amount));
        m_description.Value = UiTextTools.GetTroopDescription(m_troopType);
        m_serverPropertyGroup.SetTroopType(m_troopType);
        // Both blocks depend on the same question with opposite answers, so exactly one of them is
        // switched on after a refresh.
        m_troopOnlyAttributes.SetActive(!troops.IsFortification(m_troopType));
        m_fortificationOnlyAttributes.SetActive(troops.IsFortification(m_troopType));
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.TroopData);
    }
}
