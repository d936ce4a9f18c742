/*
 * Fills one row with picture, name and amount of a kind of troops; without a valid troop id the
 * picture is hidden and the name comes from the attribute, or reads as unknown if there is no
 * attribute either.
 */
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Marches;

/// <summary>A kind of troops in the details of a march.</summary>
public sealed class UiMarchTroopsEntry : UiListEntry
{
    [Authored] public UiIcon m_icon;
    [Authored] public Text m_troopType, m_amount;

    public void Init(MarchTroops troops)
    {
        m_icon.SceneObject.SetActive(troops.TroopId != UiTroopId.INVALID);
        m_icon.SetTroop(troops.TroopId);
        m_troopType.Value = troops.TroopId != UiTroopId.INVALID ? UiTextTools.GetTroopType(troops.TroopId)
            : troops.Attribute != UiTroopAttribute.None ? UiTextTools.GetTroopAttributeText(troops.Attribute, plural: true)
            : UiTextTools.Localize("troops.names.unknown");
        m_amount.Value = UiTextTools.FormatTroopAmount(troops.Amount);
    }
}
