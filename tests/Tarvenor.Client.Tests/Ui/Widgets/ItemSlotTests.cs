/*
 * Checks that an item slot can be used again for other things without leftovers, and that icons
 * pick the right picture. The table s_things names ways to fill a slot; a test case lists some of
 * them, which are applied one after another to the same slot. The visible texts and the frame's
 * colour are compared afterwards. The picture test instead loads the asset bundles and waits for
 * the icons to appear.
 */
using Tarvenor.Frame.SceneSwitches;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Items;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.Ui.Widgets.ProgressBars;
using Tarvenor.Vocabulary;

namespace Tarvenor.Client.Tests.Ui.Widgets;

public sealed class ItemSlotTests : IDisposable
{
    /// <summary>
    /// The keys are the words used in the test cases, separated there by commas. A new way to fill
    /// the slot needs an entry here before a case can name it.
    /// </summary>
    static readonly Dictionary<string, Action<UiItemSlot>> s_things = new()
    {
        ["speed-up"] = slot => slot.SetReward("ITEM", "item_speedup_300", 3),
        ["name"] = slot => slot.SetItem("ITEM_SPECIAL_NICKNAME", 0),
        ["loss"] = slot => slot.SetReward("RESOURCE", "gold", 1200, amountAsNegative: true),
        ["ore"] = slot => slot.SetResource(UiResourceType.CraftingMaterialOreEpic, 2),
        ["nothing"] = slot => slot.SetResource(UiResourceType.Gold, 0, inactiveOnZero: true),
        ["donation"] = slot => slot.SetDonationReward("RESOURCE", "gold", 50),
        ["time"] = slot => slot.SetProgress(45, 0.5f),
        ["no time"] = slot => slot.SetProgress(0, 1),
    };

    readonly WidgetRig _rig = new WidgetRig().WithPlayer();

    public void Dispose() => _rig.Dispose();

    [Theory]
    [InlineData("speed-up", "Hourglass, 5m|Shortens any job by 5m.|3|5m", UiRarity.Common)]
    [InlineData("speed-up,name", "New name|Lets you change your name.", UiRarity.Common)]
    [InlineData("speed-up,loss", "Gold|-1,200", UiRarity.Common)]
    [InlineData("nothing", "", UiRarity.Common)]
    [InlineData("ore,time", "Sky iron|2|45s", UiRarity.Epic)]
    [InlineData("ore,time,no time,donation", "Sky iron|50", UiRarity.Common)]
    public void Shows_the_last_thing_and_nothing_of_those_before(string things, string seen, UiRarity frame)
    {
        var column = _rig.Canvas.Column();
        Text Line() => column.Text("", Theme.Body);
        var slot = column.Add<UiItemSlot>(s =>
        {
            // The expected texts are joined in the order in which the lines are created here:
            // name, description, count, then amount and time. Changing this order changes the
            // expected strings.
            s.m_icon = column.GameIcon(72);
            s.m_name = Line();
            s.m_description = Line();
            s.m_itemCount = Line();
            s.m_resourceAmount = Line();
            s.m_frameRarityColor = column.Add<UiItemFrameRarityColor>(f => f.m_frame = column.Box("Frame").Add<Image>());
            var (bar, time) = (column.Box("Bar"), column.Line(name: "Time"));
            s.m_timeProgress = bar.Add<UiItemTimeProgress>(p =>
            {
                p.m_progress = bar.Add<UiProgressBar>(b => b.m_fill = bar.Add<Image>());
                p.m_timeFormatter = time.Add<UiTimeFormatter>(f =>
                {
                    f.m_valueA = time.Text("", Theme.Body);
                    f.m_unitA = time.Text("", Theme.Body);
                });
            });
        });
        // No frame passes between the fillings, so each setter has to clean up after the one
        // before it and cannot rely on an update in between.
        foreach (string thing in things.Split(',')) s_things[thing](slot);
        _rig.Rig.Step();
        Assert.Equal(seen, string.Join('|', _rig.Rig.VisibleTexts()));
        Assert.Equal(Theme.Of(frame), slot.m_frameRarityColor!.m_frame.Color);
    }

    [Fact]
    public void Sizes_of_one_item_share_pictures()
    {
        AssetBundleHelper.LoadAllNow();
        // The number in a speed-up is its length in seconds: 1800 is half an hour and shows the
        // minutes picture, 3600 an hour, 86400 a day. FREE has no number and has a picture of its
        // own.
        string[] items = ["ITEM_SPEEDUP_1800", "ITEM_SPEEDUP_3600", "ITEM_SPEEDUP_86400", "ITEM_SPEEDUP_FREE", "ITEM_GOLD_10000"];
        var images = items.Select(item =>
        {
            var icon = _rig.Canvas.GameIcon(72);
            icon.SetItem(item);
            return icon.m_image;
        }).ToArray();
        // Pictures arrive over several frames, and an image is enabled once it has one. The limit
        // of 100 frames makes a picture that never arrives fail the test instead of hanging it.
        for (int frame = 0; frame < 100 && images.Any(image => !image.Enabled); frame++) _rig.Rig.Step();
        Assert.Equal(["speedup_minutes", "speedup_hours", "speedup_days", "speedup_free", "gold_medium"], images.Select(image => image.Sprite!.Name));
    }
}
