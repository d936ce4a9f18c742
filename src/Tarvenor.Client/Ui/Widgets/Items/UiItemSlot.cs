/*
 * Fills one slot with an icon, words, numbers and a rarity colour. The setters for items,
 * resources and gifts work alike: they set the icon, then the words through `ShowWords`, then the
 * numbers and the rarity through `ShowValues`. Whatever a setter does not pass on is empty by
 * default, which clears what the slot showed before, so a slot can be reused. Donation rewards and
 * boost categories skip the words and leave the name and description as they are. The time bar and
 * the animations are controlled separately.
 */
using System.Globalization;
using Tarvenor.Ui.Framework.Pictures;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Widgets.Items;

/// <summary>Shows one item, resource, gift or kind of boost that the player has or gets. All parts but the icon are optional.</summary>
public sealed class UiItemSlot : UiView
{
    [Authored] public UiIcon m_icon;
    /// <summary>Hidden unless the count is positive.</summary>
    [Authored] public Text? m_itemCount;
    [Authored] public string m_countFormat = "{0}";
    [Authored] public Text? m_name, m_description;
    /// <summary>How much one item gives.</summary>
    [Authored] public Text? m_resourceAmount;
    [Authored] public UiItemTimeProgress? m_timeProgress;
    /// <summary>Show the rarity of a resource.</summary>
    [Authored] public UiItemFrameRarityColor? m_frameRarityColor;
    [Authored] public UiSkin? m_nameFontSkin;

    public UiIcon Icon => m_icon;

    public void SetItem(string itemId, int count, bool amountAsNegative = false)
    {
        m_icon.SetItem(itemId);
        ShowWords(UiTextTools.GetItemName(itemId), UiTextTools.GetItemDescription(itemId));
        // No rarity is passed, so the frame returns to the common colour even if the slot showed a
        // rarer resource before.
        ShowValues(Count(count, UiTextTools.FormatItemCount(count), amountAsNegative), ItemAmounts.Of(itemId));
    }

    public void SetResource(UiResourceType type, int amount, bool inactiveOnZero = false, bool amountAsNegative = false)
    {
        m_icon.Set(type);
        ShowWords(UiTextTools.GetResourceTypeName(type));
        ShowResourceValues(type, amount, inactiveOnZero, amountAsNegative);
    }

    /// <param name="item">The resource's name in items and rewards, such as "GOLD". The materials of guardians have one, too.</param>
    public void SetResource(string item, int amount, bool inactiveOnZero = false, bool amountAsNegative = false)
    {
        m_icon.SetResource(item);
        ShowWords(UiTextTools.GetNameForResourceItem(item));
        // The enum value is needed only for the rarity; the icon and the name come from the item
        // name itself.
        ShowResourceValues(UiEnumHelper.GetResourceTypeFromItem(item), amount, inactiveOnZero, amountAsNegative);
    }

    /// <param name="type">The server's name of the item or resource, in any case.</param>
    public void SetReward(string category, string type, int amount, bool amountAsNegative = false)
    {
        // Done before the branch, so that both kinds are looked up in upper case: "gold" becomes
        // "GOLD".
        type = type.ToUpperInvariant();
        if (UiEnumHelper.IsResourceReward(category)) SetResource(type, amount, inactiveOnZero: false, amountAsNegative);
        else SetItem(type, amount, amountAsNegative);
    }

    public void SetGift(string type, int amount)
    {
        m_icon.SetGift(type);
        ShowWords(UiTextTools.GetGiftName(type));
        ShowValues(Count(amount, UiTextTools.FormatItemCount(amount), asNegative: false));
    }

    /// <summary>Shows only the icon and the amount.</summary>
    public void SetDonationReward(string category, string type, int amount)
    {
        type = type.ToUpperInvariant();
        if (UiEnumHelper.IsResourceReward(category)) m_icon.SetResource(type);
        else m_icon.SetItem(type);
        // Uses the text for what one item gives, not the count, so `m_countFormat` does not apply
        // and the count is hidden.
        ShowValues(amount: amount > 0 ? UiTextTools.FormatResourceValue((long)amount) : "");
    }

    public void SetBoostCategory(UiBoostCategory category)
    {
        m_icon.m_boostCategory = category;
        m_icon.ShowKind(UiIcon.DataType.BoostCategory);
        // Without arguments, this hides both numbers and resets the rarity.
        ShowValues();
    }

    /// <summary>Hides the bar when no time is left.</summary>
    public void SetProgress(int remainingSeconds, float fraction)
    {
        m_timeProgress?.SetActive(remainingSeconds > 0);
        m_timeProgress?.SetProgress(remainingSeconds, fraction);
    }

    public void AnimateToInventory(float durationModifier = 0, UiActionButtonType targetButton = UiActionButtonType.Invalid) =>
        m_icon.AnimateToInventory(null, durationModifier, targetButton);

    public void AnimateToArbitrary(Transform target, float durationModifier = 0) => m_icon.AnimateToArbitrary(target, null, durationModifier);

    /// <summary>
    /// An empty description hides its object, as for resources and gifts, while the name's object
    /// keeps its active state.
    /// </summary>
    void ShowWords(string name, string description = "")
    {
        m_name?.Value = name;
        ShowIfAny(m_description, description);
    }

    void ShowResourceValues(UiResourceType type, int amount, bool inactiveOnZero, bool asNegative)
    {
        // Works both ways: a later amount other than zero shows the slot again. Without the flag,
        // the active state is not touched.
        if (inactiveOnZero) SceneObject.SetActive(amount != 0);
        ShowValues(Count(amount, UiTextTools.FormatResourceValue((long)amount), asNegative), rarity: Data.StartupDataModel.GetResourceRarity(type));
    }

    void ShowValues(string count = "", string amount = "", UiRarity rarity = UiRarity.Invalid)
    {
        ShowIfAny(m_itemCount, count);
        ShowIfAny(m_resourceAmount, amount);
        m_frameRarityColor?.SetRarity(rarity);
        // The frame replaces Invalid with common by itself, whereas the font style is looked up
        // with Invalid as it is.
        m_nameFontSkin?.SetStyle(UiGfx.GetRarityTitleFontStyle(rarity));
    }

    /// <summary>
    /// `count` only decides whether there is a text; `text` is the number already formatted. The
    /// minus sign goes inside the format: with "x{0}", a count of 5 shown as negative gives "x-5".
    /// Zero or less gives "", which hides the field.
    /// </summary>
    string Count(int count, string text, bool asNegative) =>
        count > 0 ? string.Format(CultureInfo.InvariantCulture, m_countFormat, asNegative ? $"-{text}" : text) : "";

    /// <summary>
    /// Sets the active state on each call, so a text hidden by an empty value reappears with the
    /// next one that is not empty.
    /// </summary>
    static void ShowIfAny(Text? text, string value)
    {
        text?.Value = value;
        text?.SceneObject.SetActive(value != "");
    }
}
