using Tarvenor.Model.Gear;
using Tarvenor.Ui.Data.Items;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Data.Rewards;

/// <summary>What the player gets, for the overlay that shows it.</summary>
/// <param name="Amount">Of chests that were opened at once.</param>
public sealed record UiUnboxingData(string Title, List<Resp.Reward> Rewards, int Amount = 0) : IDialogContext
{
    const string TEXT_KEY = "base.";

    public UiUnboxingData(Resp.ChestRewards chest, IItemsDataProvider items) : this(NameOf(chest.chestType), chest.reward, chest.openedChests)
    {
        items.SortRewards(Rewards);
        ChestItemType = chest.chestType.StartsWith(TEXT_KEY, StringComparison.Ordinal) ? null : chest.chestType;
    }

    /// <summary>The item whose icon stands beside the title; null shows none.</summary>
    public string? ChestItemType { get; init; }
    /// <summary>A picture for rewards that come from no item. It takes precedence over `ChestItemType`.</summary>
    public Sprite? ChestSprite { get; init; }

    public UiUnboxingData(GuardianGear gear, string title) : this(title, []) => GuardianGear = gear;

    /// <summary>A crafted piece, shown in place of rewards.</summary>
    public GuardianGear? GuardianGear { get; }

    /// <summary>What a purchase brings the player's alliance.</summary>
    public List<Resp.PaymentProductGift> PaymentGifts { get; init; } = [];

    public bool IsValid => Rewards.Count > 0 || GuardianGear != null;

    /// <summary>Chests that are no items have a text of their own.</summary>
    static string NameOf(string type) => type.StartsWith(TEXT_KEY, StringComparison.Ordinal) ? UiTextTools.Localize(type) : UiTextTools.GetItemName(type);
}
