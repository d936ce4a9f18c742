/*
 * Writes the headline for the rarity of the open crafting shop, when it is enabled and at each
 * payment model update while it stays enabled.
 */
using Tarvenor.Model.Payments;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Payments;

/// <summary>A banner that names the materials in the open shop.</summary>
public sealed class UiPaymentCraftingMaterialBanner : UiServerDrivenView
{
    [Authored] public Text m_textLineA;

    [Inject] public PaymentModelUpdatedSignal PaymentModelUpdatedSignal { get; set; }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        PaymentModelUpdatedSignal.AddListener(UpdateUi);
        UpdateUi(SelectionModel.UsedShopTag);
    }

    protected override void OnDisabled()
    {
        PaymentModelUpdatedSignal.RemoveListener(UpdateUi);
        base.OnDisabled();
    }

    void UpdateUi(string tag)
    {
        // Goes by the selected shop, not by the tag that the signal carries.
        var type = UiPaymentCraftingMaterialTabsList.TypeOf(SelectionModel.UsedShopTag);
        // Other shops have no headline, so the banner hides itself. The dialog shows it again
        // through SetCraftingBannerVisibility.
        if (type == UiCraftingMaterialTabType.Invalid) SceneObject.SetActive(false);
        else m_textLineA.Value = UiTextTools.Localize($"base.paymentproducts.focus_package_CM_{type.ToString().ToLowerInvariant()}_lineA");
    }
}
