using Tarvenor.Ui.Framework.Converters;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Widgets.Items;

/// Shows one thing that one has or gets: an item, a resource, a gift or a kind of boost.
public sealed class UiItemSlot : UiView
{
    [Authored] public UiIcon m_icon;
    /// Off without a positive count.
    [Authored] public Text? m_itemCount;
    [Authored] public Text? m_name, m_description;
    /// How much one item gives.
    [Authored] public Text? m_resourceAmount;
    [Authored] public string m_countFormat = "{0}";

    public void SetItem(string itemId, int count, bool amountAsNegative = false)
    {
        m_icon.m_itemId = itemId;
        Show(UiIcon.DataType.Items, UiTextTools.GetItemName(itemId), UiTextTools.GetItemDescription(itemId));
        ShowCount(count, UiTextTools.FormatItemCount(count), amountAsNegative);
        ShowIfAny(m_resourceAmount, HasAmount(itemId) ? ItemAmounts.Of(itemId) : "");
    }

    public void SetResource(UiResourceType type, int amount, bool inactiveOnZero = false, bool amountAsNegative = false)
    {
        SceneObject.SetActive(amount != 0 || !inactiveOnZero);
        m_icon.m_optionalResourceType = type;
        Show(UiIcon.DataType.Resource, UiTextTools.GetResourceTypeName(type), "");
        ShowCount(amount, UiTextTools.FormatResourceValue((long)amount), amountAsNegative);
        ShowIfAny(m_resourceAmount, "");
    }

    /// <param name="type">The word of the server, in capitals or not.</param>
    public void SetReward(string category, string type, int amount, bool amountAsNegative = false)
    {
        type = type.ToUpperInvariant();
        if (UiEnumHelper.IsResourceReward(category)) SetResource(UiEnumHelper.GetResourceTypeFromItem(type), amount, inactiveOnZero: false, amountAsNegative);
        else SetItem(type, amount, amountAsNegative);
    }

    public void SetBoostCategory(UiBoostCategory category)
    {
        m_icon.m_boostCategory = category;
        m_icon.ShowKind(UiIcon.DataType.BoostCategory);
        ShowCount(0, "", false);
        ShowIfAny(m_resourceAmount, "");
    }

    static bool HasAmount(string itemId) =>
        Data.ItemsDataProvider.GetItemCategory(itemId) is UiItemCategory.Chest or UiItemCategory.Resource or UiItemCategory.Speedup or UiItemCategory.BoostChest or UiItemCategory.Vip
        || Data.ItemsDataProvider.GetItemEffectType(itemId) is UiItemEffectType.AddTroops or UiItemEffectType.RelativeSpeedUp or UiItemEffectType.Xp or UiItemEffectType.Boost
            or UiItemEffectType.ActivateShield or UiItemEffectType.AddVipPoints or UiItemEffectType.ActivateVipMode;

    void Show(UiIcon.DataType kind, string name, string description)
    {
        m_icon.ShowKind(kind);
        if (m_name != null) m_name.Value = name;
        ShowIfAny(m_description, description);
    }

    void ShowCount(int count, string text, bool asNegative) => ShowIfAny(m_itemCount, count > 0 ? string.Format(System.Globalization.CultureInfo.InvariantCulture, m_countFormat, asNegative ? $"-{text}" : text) : "");

    static void ShowIfAny(Text? text, string value)
    {
        if (text == null) return;
        text.Value = value;
        text.SceneObject.SetActive(value != "");
    }
}
