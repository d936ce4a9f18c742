/*
 * Passes the two halves of a row's data on to its two cards and can tell which card is locked.
 */
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>A row of a `UiDoubleEntryModifierList`: two cards side by side.</summary>
public sealed class UiModifierDoubleEntry : UiPooledListEntry<UiDoubleEntryModifierList.ModifierDoubleEntryData>
{
    [Authored] public UiSkillTabModifierEntry m_entryLeft, m_entryRight;

    /// <summary>
    /// The left card wins if both are locked; null means that neither is.
    /// </summary>
    public UiSkillTabModifierEntry? GetLockedEntry() => m_entryLeft.IsLocked ? m_entryLeft : m_entryRight.IsLocked ? m_entryRight : null;

    protected override void OnDataChanged()
    {
        if (GetEntryData(Index) is not { } data) return;
        m_entryLeft.Setup(data.EntryLeft);
        m_entryRight.Setup(data.EntryRight);
    }
}
