using Tarvenor.Ui.Data.Modifiers;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Guardians;

/// One bonus in each row.
public sealed class UiSingleEntryModifierList : UiBaseModifierList
{
    public sealed class ModifierSingleEntryData(ModifierData entry) : UiListEntryData
    {
        public ModifierData Entry { get; } = entry;
    }

    /// Is hidden with an empty list.
    [Authored] public SceneObject? ListHeader;

    protected override void CreateModifierEntries(List<ModifierData> modifiers)
    {
        foreach (var modifier in modifiers) AddEntry(new ModifierSingleEntryData(modifier));
        ListHeader?.SetActive(modifiers.Count > 0);
    }
}
