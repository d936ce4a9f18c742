/*
 * Checks the window for an alliance's divine power by clicking in loaded gallery scenes. A test
 * opens a scene with Open, reaches the window through Column and Options, clicks, and then reads
 * the powers provider or the widgets themselves. Open and Click advance the rig after acting, so
 * that an assertion sees the screen after it has reacted. Column and Options search the scene anew
 * on each access, because a click can change which rows are active.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Gallery.Samples;
using Tarvenor.Gallery.Screens;
using Tarvenor.Ui.Data.Powers;
using Tarvenor.Ui.Framework.Boxes;
using Tarvenor.Ui.Framework.States;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Ingame;
using Tarvenor.Ui.Screens.Temples;

namespace Tarvenor.Play.Tests;

/// <summary>Donations and research of an alliance, with clicks in the gallery's samples against their offline service.</summary>
public sealed class AllianceTempleTests : IDisposable
{
    const string POWER = AllianceTempleSample.POWER;

    readonly TestRig _rig = new TestRig().With(GameAssemblies.All);

    public void Dispose() => _rig.Dispose();

    static IDivinePowersDataProvider Powers => UiView.Data.DivinePowersDataProvider;
    UiDivinePowerModifiers Column => _rig.FindAll<UiAllianceTemple>().Single().m_details;
    /// <summary>
    /// Filters out inactive rows, so an empty array means that no donation is on offer at the
    /// moment.
    /// </summary>
    UiDivinePowerDonationEntry[] Options => [.. _rig.FindAll<UiDivinePowerDonationEntry>().Where(row => row.SceneObject.ActiveInHierarchy)];

    [Fact]
    public void Options_are_fetched_and_count_towards_the_goal_until_the_cooldown_locks_them()
    {
        Open("Dialog.AllianceTemple");
        Assert.Equal([true, true, false], Options.Select(option => option.m_btDonate.SceneObject.ActiveSelf));
        Assert.False(Column.m_selection.m_btResearch.SceneObject.ActiveInHierarchy);
        // Both numbers are read before the first click, so the expected total of before + 4 * step
        // holds for any starting amount in the sample.
        int before = Powers.GetCurrentDonation(POWER), step = Powers.GetDonationCost(out _, POWER, 1, 0);
        float bar = Column.m_donation.m_donationProgress.Value;

        Click(Options[0].m_btDonate);
        Click(Options[1].m_btDonate);
        Assert.Equal(before + 4 * step, Powers.GetCurrentDonation(POWER));
        Assert.True(Column.m_donation.m_donationProgress.Value > bar);

        // The first option is locked by now, so this click must leave the total where the two
        // earlier ones brought it.
        Click(Options[0].m_btDonate);
        Assert.Equal(before + 4 * step, Powers.GetCurrentDonation(POWER));
    }

    [Fact]
    public void The_favorite_promises_more_for_a_donation()
    {
        Open("Dialog.AllianceTemple");
        int plain = FirstReward();
        Click(Column.m_btSetAsFavorite);
        Assert.True(FirstReward() > plain && Column.m_favoriteText.SceneObject.ActiveSelf && !Column.m_btSetAsFavorite.SceneObject.ActiveSelf);

        // Reads the row again on each call, which makes the values before and after the click
        // comparable. int.Parse accepts no group separators, so the reward must be shown in plain
        // digits.
        int FirstReward() => int.Parse(Options[0].m_rewards[0].m_resourceAmount!.Value);
    }

    [Theory]
    [InlineData("Dialog.AllianceTemple.Ready", true)]
    [InlineData("Dialog.AllianceTemple.Blocked", false)]
    public void A_funded_power_is_researched_only_with_the_permission(string scene, bool starts)
    {
        Open(scene);
        Assert.True(Options is [] && !Column.m_inProgress.SceneObject.ActiveSelf);
        var boxes = AddMessageBoxes();
        Click(Column.m_selection.m_btResearch);
        // One outcome excludes the other: (true, false) means research runs without a message,
        // (false, true) means a message has opened and nothing runs.
        Assert.Equal((starts, !starts), (Column.m_inProgress.SceneObject.ActiveSelf, boxes.Box.IsOpen));
    }

    /// <summary>Shows the reasons of refusals, which the samples of single windows leave out.</summary>
    UiMessageBoxManager AddMessageBoxes()
    {
        // The canvas is found as the parent of the dialog, so a scene must be loaded before this
        // is called.
        var canvas = Column.m_dialog.Transform.Parent!.SceneObject;
        var boxes = canvas.MessageBoxManager();
        UiScreenManager.Instance = new SampleScreens(canvas.Add<UiIngame>(ingame => ingame.m_messageBoxManager = boxes));
        return boxes;
    }

    void Open(string scene)
    {
        _rig.Load(scene);
        _rig.Step(60);
    }

    void Click(Component target)
    {
        _rig.Click(target);
        _rig.Step(30);
    }
}
