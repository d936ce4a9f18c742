/*
 * Tests how an icon finds, loads and shows the picture for a game thing, and how a SpriteReference
 * serves several images. The constructor loads the asset bundles and the city page, fills in the
 * static data and puts one UiIcon on the page. Tests set that icon and call Shown, which runs a
 * few frames before it reads the image. Further images are created only for the test of named
 * pictures.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Frame.SceneSwitches;
using Tarvenor.Frame.StartupData;
using Tarvenor.Injection;
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Server.StaticData;
using Tarvenor.Services.Assets;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Pictures;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.Vocabulary;

namespace Tarvenor.Client.Tests.Ui.Pictures;

public sealed class IconTests : IDisposable
{
    const string BUNDLE = AssetBundleConstants.UI_ON_DEMAND_ASSET_BUNDLE;

    readonly TestRig _rig = new TestRig().With(GameAssemblies.All);
    readonly SceneObject _page;
    readonly UiIcon _icon;

    public IconTests()
    {
        AssetBundleHelper.LoadAllNow();
        _rig.Load("Hud.City");
        // Context.Root is read only after the page is loaded. The static data has to be in place
        // before a test sets an item or a troop.
        Context.Root!.Binder.Get<StartupDataModel>().Initialize(StaticDataBuilder.Build(new(1)), "");
        _page = _rig.Find<Canvas>("Canvas").SceneObject.Column();
        _icon = _page.GameIcon(64, UiIcon.DataType.Duration);
        _rig.Step(2);
    }

    public void Dispose() => _rig.Dispose();

    /// <summary>
    /// Gives null for a hidden image even if it still holds a sprite, so null means that the player
    /// sees nothing.
    /// </summary>
    Sprite? Shown()
    {
        _rig.Step(3);
        return _icon.m_image.IsActiveAndEnabled ? _icon.m_image.Sprite : null;
    }

    /// <summary>
    /// The cases run in order on one icon, so each also shows that nothing remains of the picture
    /// before it. The farm at the end must reappear after the icon was hidden.
    /// </summary>
    [Fact]
    public void Each_kind_of_thing_finds_its_picture()
    {
        (Action<UiIcon> Set, string? Icon)[] cases =
        [
            (i => i.SetResource("GOLD"), "resource/m_gold"),
            (i => i.SetResource("MONSTERMATERIAL_MONSTER_SIEGE_RHINO"), "material/MONSTER_SIEGE_RHINO"),
            (i => i.Set(UiIcon.DataType.Storage, UiResourceType.Ankh, UiBuildingType.Invalid), "symbol/m_invalid"),
            (i => i.SetItem("ITEM_SPEEDUP_3600"), "item/speedup_hours"),
            (i => i.SetItem("ITEM_BOOST_FOOD_PRODUCTION_8"), "modifier/MODIFIER_FOOD_PRODUCTION"),
            (i => i.SetItem("ITEM_OF_ANOTHER_GAME"), null),
            (i => i.SetGift("ALLIANCEGIFT_KILLREWARD_MONSTER_SIEGE_RHINO_2"), "reward/guardian_Siege"),
            (i => i.SetTroop(UiTroopId.TROOP_T2_RANGED), "troop/DP_TROOP_T2_RANGED"),
            (i => i.SetModifier(UiModifierTarget.HealCosts), "modifier/MODIFIER_HEAL_COSTS"),
            (i => { i.m_modifierData = "2"; i.SetModifier(UiModifierTarget.HealCosts); }, "resource/m_food"),
            (i => i.SetModifier(UiModifierTarget.StorehouseSaveAmount), "resource/m_storageFood"),
            (i => i.Set(AllianceBuildingUiState.Repairing), "alliancebuilding/m_damaged"),
            (i => i.SetScheduledEventLeagueSelected(4), "league/league_4_selected"),
            (i => i.SetScheduledEventLeague(5), null),
            (i => i.SetCraftingBookSlot(UiGuardianGearSlot.Ring), "slot/Ring"),
            (i => i.Set((UiIcon.DataType)22, ""), null),
            (i => i.SetInvalid(), null),
            (i => i.Set(UiBuildingType.Farm), "building/Farm"),
        ];
        Assert.All(cases, c =>
        {
            c.Set(_icon);
            Assert.Same(c.Icon == null ? null : Art.Icon(c.Icon), Shown());
        });
    }

    /// <summary>
    /// No frame runs between the two calls, so the first picture may still be on its way when the
    /// second item, which has none, is set. It must not appear afterwards.
    /// </summary>
    [Fact]
    public void A_picture_that_is_no_longer_wanted_does_not_come_late()
    {
        _icon.SetItem("ITEM_SPEEDUP_3600");
        _icon.SetItem("ITEM_OF_ANOTHER_GAME");
        Assert.Null(Shown());
    }

    [Fact]
    public void The_owner_hears_of_each_new_picture_once_and_can_keep_his_own()
    {
        int heard = 0;
        _icon.WhenLoaded(_ => heard++);
        _icon.SetItem("ITEM_SPEEDUP_3600");
        var item = Shown();
        _icon.SetItem("ITEM_SPEEDUP_3600");
        _icon.PreventIconChange = true;
        _icon.SetInvalid();
        // Shown comes first in the tuple, so the frames have passed before heard is read. The
        // repeated item and the prevented change must not raise the count above 1.
        Assert.Equal((item, 1), (Shown(), heard));
    }

    [Fact]
    public void A_named_picture_comes_to_all_who_wait_for_it()
    {
        var reference = new SpriteReference("icons/building/Farm", BUNDLE);
        Image first = _page.Box("First").Add<Image>(), gone = _page.Box("Gone").Add<Image>(), last = _page.Box("Last").Add<Image>();
        reference.Load(first);
        reference.Load(gone);
        // Destroys one image while it waits. The load must still reach the first image and cause
        // no trouble for the other.
        Life.DestroyNow(gone.SceneObject);
        _rig.StepUntil(() => first.Sprite != null, maxFrames: 60);
        // No frame follows this call: once the sprite is loaded, a new image and even a new
        // reference must get the same one at once.
        reference.Load(last);
        Assert.Equal([first.Sprite, first.Sprite], [last.Sprite, new SpriteReference("icons/building/Farm", BUNDLE).GetSprite()]);
        Assert.Null(new SpriteReference("icons/building/Farm", "").GetSprite());
    }
}
