/*
 * Hands the row's data to its single card when it changes, and leaves the card alone if there is
 * none for the index.
 */
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>A row of a `UiSingleEntryModifierList`.</summary>
public sealed class UiModifierSingleEntry : UiPooledListEntry<UiSingleEntryModifierList.ModifierSingleEntryData>
{
    [Authored] public UiBaseModifierEntry m_entry;

    protected override void OnDataChanged()
    {
        if (GetEntryData(Index) is { } data) m_entry.Setup(data.Entry);
    }
}
