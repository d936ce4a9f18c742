/*
 * Builds a side panel over a picture of a city and puts small interface parts with sample values
 * into it. Fill creates the parts first and then installs a sample screen manager with a message
 * box and a tooltip. The skills and rewards stay without data until OpensAlone calls Show.
 */
using Tarvenor.Gallery.Samples;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Boxes;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.States;
using Tarvenor.Ui.Framework.Tooltips;
using Tarvenor.Ui.Hud.SmallWidgets;
using Tarvenor.Ui.Ingame;
using Tarvenor.Ui.Screens.Rewards;

namespace Tarvenor.Gallery.Widgets;

/// <summary>Stars, skills, rewards, and the button that deals with a whole list.</summary>
[SceneBuilder("Hud.SmallWidgets")]
sealed class SmallWidgetsPage : SampleScreen
{
    protected override void Fill(SceneObject canvas)
    {
        const float picture = 96;
        canvas.Box("City").Add<RawImage>(i => i.Texture = BuiltIn.Load<Texture>("pictures/river_city"));
        var content = canvas.SidePanel("Small things").Content;
        content.Stars().m_currentRating = 3;
        SymmetricalStars(content).m_currentRating = 4;
        var skills = content.BattleSkills();
        var rewards = content.RewardList(picture);
        content.Line(align: Align.MiddleRight, name: "Foot").ClearAllButton(UiClearAllButton.ButtonMode.Reports);
        var (boxes, tip) = (canvas.MessageBoxManager(), canvas.Box("Tips").ToolTip());
        // The instance is shared by the whole program, so building this scene replaces the
        // previous screen manager.
        UiScreenManager.Instance = new SampleScreens(canvas.Add<UiIngame>(i =>
        {
            i.m_messageBoxManager = boxes;
            i.m_toolTip = tip;
        }));
        canvas.Add<OpensAlone>(a => a.Fill = () => Show(skills, rewards));
    }

    /// <summary>In a line of five, the middle star comes first, then the pairs from the inside out.</summary>
    static StarRankingGenericMarker SymmetricalStars(SceneObject content)
    {
        var line = content.Line(0, align: Align.MiddleCenter, name: "Symmetrical stars").Sized(height: Theme.Sign);
        SceneObject[] stars = [.. Enumerable.Range(0, 5).Select(_ => line.Glyph("symbol/star", Theme.Sign).SceneObject)];
        // The array holds the order of filling, not the order on the screen. With a rating of 4,
        // the first four entries are the positions 2, 1, 3 and 0, which leaves out the rightmost
        // star.
        return line.Add<StarRankingGenericMarker>(s => s.m_starImage = [stars[2], stars[1], stars[3], stars[0], stars[4]]);
    }

    static void Show(UiGuardianBattleSkillList skills, UiRewardList rewards)
    {
        // The three slots have to exist before they are set. They show one case each: a relative
        // bonus of 0.15, a locked absolute bonus of 120, and an empty slot. The two kinds of bonus
        // use different number arguments, and the other one is 0.
        skills.Initialize(3);
        skills.SetData(0, isAbsoluteBonus: false, 0, 0.15f, UiModifierTarget.FireDamage, isLocked: false);
        skills.SetData(1, isAbsoluteBonus: true, 120, 0, UiModifierTarget.IceProtection, isLocked: true);
        skills.SetEmpty(2);
        rewards.SetRewards([Item("ITEM_CHEST_BRONZE"), Item("ITEM_KEY_BRONZE")],
            [new() { type = "ALLIANCEGIFT_KILLREWARD_MONSTER_ASSASSIN_FELINE_1", amount = 1 }]);
    }

    static Resp.Reward Item(string type) => new() { category = "ITEM", type = type, amount = 2 };
}
