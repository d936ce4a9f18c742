/*
 * Shows the name, description, owned amount or yield of the item in ItemId. Changing the item or
 * the data type requests an update and forgets the last amount, because m_lastAmount must only
 * ever be compared with an amount of the same item. UpdateContent reads the values anew each time,
 * and UpdateAmount hands the old and new amounts to the animator.
 */
using Tarvenor.Core;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Items;

namespace Tarvenor.Ui.Widgets.Values;

/// <summary>Shows one datum of an item type. A change of the owned amount makes the number pop.</summary>
public sealed class UiItemValue : UiTextValue
{
    public enum DataType
    {
        Invalid = -1,
        Name = 0,
        Description = 1,
        /// <summary>How many the player owns.</summary>
        Amount = 2,
        /// <summary>How much one item gives.</summary>
        ResourceAmount = 3,
    }

    /// <summary>
    /// Marks that no amount has been shown yet, which a real amount of 0 could not do.
    /// </summary>
    const int NONE_SHOWN = -1;

    int m_lastAmount = NONE_SHOWN;

    [Authored] public DataType m_dataType;
    /// <summary>Leaves the text as it was authored.</summary>
    [Authored] public bool m_disabled;

    public string ItemId
    {
        get;
        set
        {
            if (value == field) return;
            field = value;
            // Otherwise switching from an item owned 3 times to one owned 50 times would be
            // animated as a gain.
            m_lastAmount = NONE_SHOWN;
            NotifyDirty();
        }
    } = "";

    public void Set(DataType dataType)
    {
        if (dataType == m_dataType) return;
        m_dataType = dataType;
        m_lastAmount = NONE_SHOWN;
        NotifyDirty();
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        UpdateEventType(UiLogicEventType.ItemData);
        if (m_disabled || ItemId == "") return;
        // An item without a data type ends in the exception, so the type must be set before the
        // item is drawn, unless the widget is disabled.
        SetText(m_dataType switch
        {
            DataType.Name => UiTextTools.GetItemName(ItemId),
            DataType.Description => GetDescription(),
            DataType.Amount => UpdateAmount(),
            DataType.ResourceAmount => ItemAmounts.Of(ItemId),
            _ => throw new InvalidOperationException($"{SceneObject.Name} has no data type"),
        });
    }

    /// <summary>The description of a locked chest has a place for the keys owned and needed.</summary>
    string GetDescription()
    {
        string text = UiTextTools.GetItemDescription(ItemId);
        // An item that needs no key returns here, so its description is never treated as a format
        // string and may contain braces.
        if (Data.ItemsDataProvider.GetRequiredKey(ItemId, out int required) is not { Length: > 0 } key) return text;
        int owned = Data.ItemsDataProvider.GetAvailableAmount(key);
        string ownedText = UiTextTools.FormatNumberValue(owned);
        // With 2 keys owned and 5 needed, the 2 is red and the 5 white; with 5 or more owned, both
        // are white.
        string have = UiTextTools.MakeBig(owned < required ? UiTextTools.MakeRed(ownedText) : UiTextTools.MakeWhite(ownedText));
        string need = UiTextTools.MakeBig(UiTextTools.MakeWhite(UiTextTools.FormatNumberValue(required)));
        return StringFormat.Format(text, $"{have}<b><color=\"#ffffff\">/</color></b>{need}");
    }

    string UpdateAmount()
    {
        int amount = Data.ItemsDataProvider.GetAvailableAmount(ItemId);
        // The first amount after a change of item or type appears without animation. The call must
        // precede the next assignment, which overwrites the old amount.
        if (m_lastAmount != NONE_SHOWN) ItemAnimator?.StartNumberChangeAnimation(SceneObject, m_lastAmount, amount);
        m_lastAmount = amount;
        return UiTextTools.FormatResourceValue(amount);
    }
}
