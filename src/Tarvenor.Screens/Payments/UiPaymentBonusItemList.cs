using Tarvenor.Model.Payments;
using Tarvenor.Ui.Widgets.Lists;
using Tarvenor.Ui.Widgets.Scrolling;

namespace Tarvenor.Ui.Screens.Payments;

/// <summary>The extras of an offer: all rewards but the first, which is its main content, and the gifts for the player's alliance.</summary>
public sealed class UiPaymentBonusItemList : UiClonableList
{
    [Authored] public UiResetScrollbar m_resetScrollbar;

    /// <param name="limit">The most rows; 0 shows all, sorted, with the gifts first.</param>
    public void Initialize(TvProduct product, int limit)
    {
        List<Resp.Reward> extras = [.. product.m_rewards.Skip(1)];
        if (limit <= 0) Data.ItemsDataProvider.SortRewards(extras);
        var gifts = product.m_gifts.Select(gift => new Action<UiItemSlotListEntry>(row => row.Initialize(gift.type, gift.amount)));
        var rewards = extras.Select(reward => new Action<UiItemSlotListEntry>(row => row.Initialize(reward)));
        Fill(limit <= 0 ? gifts.Concat(rewards) : rewards.Concat(gifts).Take(limit));
    }

    void Fill(IEnumerable<Action<UiItemSlotListEntry>> rows)
    {
        BeginRefill();
        foreach (var fill in rows) fill((UiItemSlotListEntry)AddEntry());
        EndRefill();
        m_resetScrollbar.ResetDelayed();
    }
}
