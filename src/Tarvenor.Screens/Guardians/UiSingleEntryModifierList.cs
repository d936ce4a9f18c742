using Tarvenor.Ui.Data.Modifiers;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>A list with one bonus in each row.</summary>
public sealed class UiSingleEntryModifierList : UiBaseModifierList
{
    public sealed class ModifierSingleEntryData(ModifierData entry) : UiListEntryData
    {
        public ModifierData Entry { get; } = entry;
    }

    /// <summary>Hidden while the list is empty.</summary>
    [Authored] public SceneObject? ListHeader;

    protected override void CreateModifierEntries(List<ModifierData> modifiers)
    {
        foreach (var modifier in modifiers) AddEntry(new ModifierSingleEntryData(modifier));
        ListHeader?.SetActive(modifiers.Count > 0);
    }
}
