/*
 * Locates guardians, their skills and gear, and the rows and filters of the crafting book. Which
 * guardian screen is expected depends on the crafting feature flag, so several finders have one
 * path for each screen. Most of them search the current dialog afresh, and GetButton decides
 * whether the result is cached.
 */
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Screens.Equipments;
using Tarvenor.Ui.Screens.Forges;
using Tarvenor.Ui.Screens.Guardians;
using Tarvenor.Ui.Screens.GuardianStages;
using Tarvenor.Ui.Widgets.Filters;
using Tarvenor.Ui.Widgets.Items;

namespace Tarvenor.Ui.Screens.Tutorials;

/// <summary>Finds elements of the guardian screens and of the forge.</summary>
public sealed partial class TutorialView
{
    /// <summary>
    /// Both screens can show a guardian; this picks the one that belongs to the state of the flag,
    /// and GuardianInfo stays null while the other is open.
    /// </summary>
    static DialogType GuardianScreen => Data.FeatureFlagDataProvider.IsCraftingEnabled() ? DialogType.Guardian : DialogType.Guardian3DView;

    UiSelectedGuardianBaseInfoWithMaterial? GuardianInfo => IsOpen(GuardianScreen) ? InDialog<UiSelectedGuardianBaseInfoWithMaterial>() : null;

    /// <summary>
    /// The same id leads to a different control in each dialog: an entry of the grid, a quick
    /// selection card or a guardian in the march bar.
    /// </summary>
    SceneObject? GetGuardianEntryButton(string guardianId) => DialogManager?.GetCurrentDialogType() switch
    {
        DialogType.Building => GuardianGrid?.GetEntryAndIndexIfVisible(guardianId).Entry?.SceneObject,
        DialogType.PitInfo => ButtonOf(GuardianQuickSelection?.GetGuardianByName(guardianId)),
        DialogType.MarchSetup => MarchSetup?.m_guardianBar.GetByGuardianId(guardianId)?.GetInChildren<Button>()?.SceneObject,
        _ => null,
    };

    SceneObject? GetMaterialIcon() =>
        GuardianInfo?.MaterialIcon ?? (IsOpen(GuardianScreen) ? InDialog<UiSelectedGuardianProgressResource>()?.m_itemSlot.SceneObject : null);

    SceneObject? GetGuardianSkill(bool isLocked)
    {
        // On this screen an unlocked skill is represented by the tab that leads to the skills, not
        // by a skill itself.
        if (IsOpen(DialogType.Guardian) && GuardianScreen == DialogType.Guardian)
            return isLocked ? InDialog<UiDoubleEntryModifierList>()?.GetFirstLockedEntry()?.SceneObject : GetGuardianTabButton(UiGuardianTabType.Skills);
        if (!IsOpen(DialogType.Guardian3DView) && !IsOpen(DialogType.PitInfo)) return null;
        // An entry without a lock object compares null with a bool and matches neither case, so it
        // is skipped.
        return AllInDialog<UiBaseModifierEntry>().Find(entry => entry.m_lock?.ActiveSelf == isLocked)?.SceneObject;
    }

    SceneObject? GetGuardianTabButton(UiGuardianTabType type) => ButtonOf(InDialog<GuardianView>()?.TabsList.GetEntry(type));

    /// <summary>Returns the newest piece of gear in the list.</summary>
    SceneObject? GetNewestGear() => ButtonOf(AllInDialog<GuardianEquipmentEntryComponent>().FindAll(entry => entry.Gear != null)
        .MaxBy(entry => entry.Gear!.UniqueId)?.m_button);

    SceneObject? GetArmorButton() => ButtonOf(AllInDialog<CraftingBookSlotEntry>().ElementAtOrDefault(1));

    SceneObject? GetMarchFilter() => ButtonOf(InDialog<UiFilterList>()?.GetEntry(1));

    SceneObject? GetGearModifiers() => InDialog<UiGuardianGearModifierRangeList>()?.SceneObject;

    SceneObject? GetGearCost() => InDialog<UiCraftingPlanCostEntry>()?.GetInChildren<UiItemSlot>()?.SceneObject;

    /// <summary>Returns the row of the gear, once the crafting book shows its category.</summary>
    SceneObject? GetCraftingBookGearBtn(IReadOnlyList<string> parameters)
    {
        // The gear is named by the third parameter. It is put in upper case because the row is
        // found below by an exact comparison of ids.
        string gearId = (parameters.ElementAtOrDefault(2) ?? "").ToUpperInvariant();
        if (gearId == "" || Data.GuardianGearDataProvider.GetGuardianGearDefinition(gearId) is not { } definition) return null;
        // While the book is still dirty or shows another category, its rows may not be those of
        // this gear, so the step has to wait.
        if (InDialog<CraftingBookDialog>() is not { Dirty: false } book || book.SelectedCategory != definition.Category) return null;
        return ButtonOf(AllInDialog<CraftingBookGearEntry>().Find(entry => entry.GetEntryData()?.Id == gearId));
    }
}
