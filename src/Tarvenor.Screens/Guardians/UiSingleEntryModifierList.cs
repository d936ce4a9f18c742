using Tarvenor.Ui.Data.Modifiers;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Guardians;

/// A list with one bonus in each row.
public sealed class UiSingleEntryModifierList : UiBaseModifierList
{
    public sealed class ModifierSingleEntryData(ModifierData entry) : UiListEntryData
    {
        public ModifierData Entry { get; } = entry;
    }

    /// Hidden while the list is empty.
    [Authored] public SceneObject? ListHeader;

    protected override void CreateModifierEntries(List<ModifierData> modifiers)
    {
        foreach (var modifier in modifiers) AddEntry(new ModifierSingleEntryData(modifier));
        ListHeader?.SetActive(modifiers.Count > 0);
    }
}
