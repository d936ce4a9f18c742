/*
 * Fills one history row with who did what, with which item and when. A row exists for each entry
 * of the history before its data is there, so it shows the loading bar until the cache reaches its
 * index. The row listens for history updates and switches to the content once its page has been
 * loaded.
 */
using Tarvenor.Frame.ServerTime;
using Tarvenor.Rules;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Items;
using Tarvenor.Ui.Widgets.Lists;
using static Tarvenor.Proto.Response.AllianceShopActionType;

namespace Tarvenor.Ui.Screens.Alliances.Shops;

/// <summary>A purchase from the alliance's shop, or a delivery to it.</summary>
public sealed class UiAllianceShopHistoryEntry : UiPooledListEntry<UiIndexedListEntryData>
{
    [Authored] public FacePart m_profileImage;
    [Authored] public Text m_playerName, m_action, m_date, m_time;
    [Authored] public UiItemSlot m_icon;
    [Authored] public SceneObject m_content, m_loadingIndicator;

    [Inject] public ServerTimeModel ServerTime { get; set; }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (GetEntryData(Index) is not { m_index: var index }) return;
        // The cache is filled from index 0, so the count marks the border: with 20 entries cached,
        // index 19 shows its content and index 20 still loads.
        bool isLoaded = index < Data.AllianceItemsDataProvider.CachedHistoryCount;
        m_content.SetActive(isLoaded);
        m_loadingIndicator.SetActive(!isLoaded);
        if (isLoaded) Show(Data.AllianceItemsDataProvider.GetHistoryByIndex(index));
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.AllianceShopHistory);
    }

    protected override void OnDataChanged()
    {
        base.OnDataChanged();
        // Redraws at once when the pooled row is given another index, so the old deed does not
        // stay visible under the new position.
        NotifyDirty(delayedUpdate: false);
    }

    void Show(Resp.AllianceShopHistory deed)
    {
        bool isSupply = deed.action == AllianceShopActionType_SUPPLY;
        // An entry without player information is shown with the defaults of an empty one.
        var player = deed.playerInfo ?? new();
        // Avatar numbers below 1 fall back to avatar_1. The frame colour sets the player's own
        // deeds apart from those of other members.
        m_profileImage.Show($"avatar_{Math.Max(1, player.avatar)}", Theme.Of(player.id == Data.PlayerDataProvider.GetId() ? Relation.Own : Relation.Ally));
        m_playerName.Value = ForeignText.Clean(player.name);
        m_action.Value = UiTextTools.Localize(isSupply ? "base.allianceshop.has_supplied" : "base.allianceshop.has_bought");
        m_action.Color = isSupply ? Theme.Positive : Theme.Sand300;
        m_date.Value = UiTextTools.FormatDate(deed.timestamp, ServerTime.CurrentTime, withTime: false);
        m_time.Value = UiTextTools.FormatTime(deed.timestamp, ServerTime.CurrentTime);
        m_icon.SetItem(deed.itemId, count: 0);
    }
}
