/*
 * Sets a headline whenever the view is enabled, choosing between two wordings; if nothing is
 * required, the previous text stays.
 */
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Screens.Inventories;

/// <summary>The headline of the missing resources or crafting materials.</summary>
public sealed class UiInventoryResourceProgressTitle : UiView
{
    const string MISSING_RESOURCES_KEY = "base.buildings.insuficientresources", MISSING_MATERIALS_KEY = "base.crafting.missing_materials";

    [Authored] public Text m_title;

    public void SetTitle(UiResourceType type) =>
        m_title.Value = UiTextTools.Localize(UiEnumHelper.IsCraftingMaterial(type) ? MISSING_MATERIALS_KEY : MISSING_RESOURCES_KEY);

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // The first key decides for the whole set, so a mix of materials and other resources gets
        // the wording of the key enumerated first.
        if (Data.StateModel.InventoryRequiredResources is { Count: > 0 } required) SetTitle(required.Keys.First());
    }
}
