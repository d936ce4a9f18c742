using Tarvenor.Ui.Data.Modifiers;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>A list with two bonuses in each row.</summary>
public sealed class UiDoubleEntryModifierList : UiBaseModifierList
{
    public sealed class ModifierDoubleEntryData(ModifierData left, ModifierData? right) : UiListEntryData
    {
        public ModifierData EntryLeft { get; } = left;
        public ModifierData? EntryRight { get; } = right;
    }

    /// <summary>Returns the first visible bonus that the guardian has not learned yet.</summary>
    public UiSkillTabModifierEntry? GetFirstLockedEntry() =>
        m_activeEntryObjects.OrderBy(row => row.Index).Select(row => ((UiModifierDoubleEntry)row).GetLockedEntry()).FirstOrDefault(card => card != null);

    protected override void CreateModifierEntries(List<ModifierData> modifiers)
    {
        for (int i = 0; i < modifiers.Count; i += 2) AddEntry(new ModifierDoubleEntryData(modifiers[i], modifiers.ElementAtOrDefault(i + 1)));
    }
}
