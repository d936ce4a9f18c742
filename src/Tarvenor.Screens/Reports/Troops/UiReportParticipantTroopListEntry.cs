/*
 * Fills one row of a troop table, either with a finished text or with four counts that it formats
 * itself. Both ways set the visibility of the columns for the fate, so a row can change from one
 * to the other.
 */
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Reports.Troops;

/// <summary>A row for one kind of troops: their number, and their losses.</summary>
public sealed class UiReportParticipantTroopListEntry : UiListEntry
{
    [Authored] public UiIcon m_icon;
    [Authored] public Text m_type, m_total, m_survived, m_wounded, m_dead;

    public void Set(UiTroopId id, string total)
    {
        m_icon.SetTroop(id);
        m_type.Value = UiTextTools.GetTroopType(id);
        m_total.Value = total;
        ShowFate(false);
    }

    public void Set(UiTroopId id, int total, int survived, int wounded, int dead)
    {
        // The shorter overload sets icon, name and total but also hides the other columns, so
        // ShowFate(true) has to come after it.
        Set(id, UiTextTools.FormatTroopAmount(total));
        ShowFate(true);
        m_survived.Value = UiTextTools.FormatTroopAmount(survived);
        m_wounded.Value = UiTextTools.FormatTroopAmount(wounded);
        m_dead.Value = UiTextTools.FormatTroopAmount(dead);
    }

    void ShowFate(bool isKnown)
    {
        m_survived.SceneObject.SetActive(isKnown);
        m_wounded.SceneObject.SetActive(isKnown);
        m_dead.SceneObject.SetActive(isKnown);
    }
}
