/*
 * Lays out the reward page in two columns: the winners and the player's own reward on the left, a
 * scrolling list of rewards by rank on the right. Podium, Place, OwnReward and RewardList each
 * create their parts, then add a component and hand the parts over through its fields. The list is
 * built before the podium, which needs a reference to it. Texts that start empty get no wording in
 * this code.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.Swipes;
using Tarvenor.Ui.Screens.MapCards;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Scrolling;

namespace Tarvenor.Ui.Screens.Alliances.Donations;

/// <summary>Builds the page with last week's winners and the rewards of all ranks.</summary>
static class DonationRewardParts
{
    /// <summary>
    /// FACE and CHEST serve both as the size of the picture and as the height of the clickable area
    /// around it. CLAIM is the width of the claim button.
    /// </summary>
    const float FACE = 120, CHEST = 96, CLAIM = 200;
    /// <summary>
    /// The number of winner cards, and so the length of m_places.
    /// </summary>
    const int PLACES = 3;

    public static void DonationRewards(this SceneObject panel)
    {
        var left = panel.Column(name: "Winners").Flexible();
        var right = panel.Column(name: "Rewards").Sized(width: Theme.Column);
        right.Section(UiTextTools.Localize("base.allianceleaderboard.rewards_by_rank"));
        // The list is placed inside the scroll area, which is why Podium can find the ScrollView
        // among its parents.
        var rewards = RewardList(right.Scroll(Theme.Tight));
        Podium(left, rewards);
        OwnReward(left);
    }

    static void Podium(SceneObject column, UiAllianceLeaderboardRewardList rewards)
    {
        column.Section(UiTextTools.Localize("base.allianceleaderboard.last_winners"));
        var line = column.Line(name: "Podium");
        // Created before the places, and the next button after them, because the line arranges its
        // children in the order of creation.
        var previous = line.Tool(Sign.Back).Add<UiButton>();
        var stage = line.Shares(-1, name: "Places").Flexible();
        // The cards are created in the order of the array, so index 0 is the first card in the
        // line.
        UiAllianceLeaderboardRankContainer[] places = [.. Enumerable.Range(0, PLACES).Select(_ => Place(stage))];
        var next = line.Tool(Sign.Next).Add<UiButton>();
        var nobody = column.Text(UiTextTools.Localize("base.allianceleaderboard.no_winners"), Theme.Quiet, Align.MiddleCenter, "Nobody").SceneObject;
        // Sits on the list but is handed to the podium, so that a click on the left can scroll the
        // list on the right. Inactive parents count in the search.
        var scroll = rewards.Add<UiScrollToListObject>(s => s.m_scrollRect = rewards.GetInParents<ScrollView>(inactive: true)!);
        // On the same object as the ranking content, which gets no field for it.
        column.Add<TouchSwipeView>();
        column.Add<UiAllianceLeaderboardRankingContent>(podium =>
        {
            podium.m_places = places;
            podium.m_leftButton = previous;
            podium.m_rightButton = next;
            podium.m_noWinnersMarker = nobody;
            podium.m_rewardList = rewards;
            podium.m_scrollToReward = scroll;
        });
    }

    /// <summary>
    /// Builds one card from top to bottom: rank, portrait, name and chest. Portrait and chest have
    /// clickable areas of their own, because one leads to the player's profile and the other to the
    /// reward.
    /// </summary>
    static UiAllianceLeaderboardRankContainer Place(SceneObject stage)
    {
        var card = stage.Card().Share();
        // Relies on Card to set up a VerticalLayout; without one this line would fail on null.
        card.Get<VerticalLayout>()!.ChildAlign = Align.UpperCenter;
        var rank = card.Text("", Theme.Subtitle, Align.MiddleCenter, "Rank");
        var portrait = Clickable(card, FACE);
        var face = portrait.Face(FACE, "avatar_1", Theme.Of(Relation.Ally));
        var name = card.Text("", Theme.Heading, Align.MiddleCenter, "Player");
        var chest = Clickable(card, CHEST);
        var picture = chest.Icon("reward/rank_1", CHEST);
        return card.Add<UiAllianceLeaderboardRankContainer>(place =>
        {
            place.m_rankText = rank;
            place.m_profileImage = face;
            place.m_playerText = name;
            place.m_chestImage = picture;
            // Goes on the object that has its Button from Clickable already.
            place.m_goToPlayerProfileButton = portrait.Add<UiButton>();
            place.m_goToChestRewardButton = chest.Add<UiButton>();
        });
    }

    /// <summary>
    /// The graphic and the Button sit on the line and not on the picture, so the area reacts as a
    /// whole, also beside the picture.
    /// </summary>
    static SceneObject Clickable(SceneObject card, float height)
    {
        var area = card.Line(0, align: Align.MiddleCenter, name: "Clickable").Sized(height: height);
        area.Add<EmptyGraphic>();
        area.Add<Button>();
        return area;
    }

    static void OwnReward(SceneObject column)
    {
        column.Section(UiTextTools.Localize("base.allianceleaderboard.your_reward"));
        // This text and the reward row are both built and left active. The component gets both, so
        // the choice between them is made there.
        var none = column.Lines(UiTextTools.Localize("base.allianceleaderboard.no_reward"), Theme.Quiet, name: "None").SceneObject;
        var row = column.Row(name: "Reward").SceneObject;
        var chest = row.Icon("reward/rank_1", Theme.Row72);
        var (rank, score) = row.Pair("", "", Theme.Subtitle);
        // The parent of the two texts takes the free width, which pushes the claim button to the
        // end of the row.
        rank.Transform.Parent!.SceneObject.Flexible();
        var claim = row.Button(ButtonKind.Yellow, UiTextTools.Localize("base.ui.claim"));
        claim.SceneObject.Sized(width: CLAIM);
        column.Add<UiAllianceLeaderboardClaimRewardContainer>(reward =>
        {
            reward.m_chestContainer = row;
            reward.m_noReward = none;
            reward.m_chestImage = chest;
            reward.m_rankText = rank;
            reward.m_scoreText = score;
            reward.m_claimButton = claim.Add<UiButton>();
        });
    }

    /// <summary>
    /// Builds a single row and gives it to the list as its entry; rows for further ranks are not
    /// made here. The list component goes on the parent of that row.
    /// </summary>
    static UiAllianceLeaderboardRewardList RewardList(SceneObject rows)
    {
        var row = rows.Row(name: "Rank").SceneObject;
        var chest = row.Icon("reward/rank_1", Theme.Row72);
        var tier = row.Text("", Theme.Heading, name: "Tier");
        row.Space();
        var loot = row.LootList(Theme.Button);
        var entry = row.Add<UiAllianceLeaderboardRewardEntry>(e => (e.m_chestImage, e.m_tier, e.m_possibleLootList) = (chest, tier, loot));
        return rows.Add<UiAllianceLeaderboardRewardList>(list => list.m_entry = entry);
    }
}
