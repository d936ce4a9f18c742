/*
 * Checks the conditions under which the daily offer and the player's own offer open the payment
 * dialog. Tests set flags, test groups and offers in the models of the loaded scene, then let
 * Opens send the signal and report whether the dialog came up. Opens closes everything afterwards,
 * so it can be called repeatedly in one test.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Frame.FeatureFlags;
using Tarvenor.Frame.Prefs;
using Tarvenor.Injection;
using Tarvenor.Model.TargetedOffers;
using Tarvenor.Model.TestGroups;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Client.Tests.Ui.Hud;

/// <summary>Tests when the shop opens automatically. The inventory is used as a substitute for the shop.</summary>
public sealed class ShopOfferTests : IDisposable
{
    readonly TestRig _rig = new TestRig().With(GameAssemblies.All);

    public ShopOfferTests()
    {
        _rig.Load("Gallery.PaidBox");
        var dialogs = ((UiDialogManager)UiView.DialogManager!).m_dialogsByType;
        // Opening the payment dialog now brings up the inventory's entry, while the manager still
        // reports the type Payment, which Opens looks for.
        dialogs[DialogType.Payment] = dialogs[DialogType.Inventory];
    }

    public void Dispose() => _rig.Dispose();

    static T Get<T>() where T : class => Context.Root!.Binder.Get<T>();

    static void SwitchOn(params string[] flags) =>
        Get<FeatureFlagModel>().Initialize([.. flags.Select(flag => new Resp.FeatureFlag { flag = flag, isActive = true })]);

    bool Opens(Signal asked)
    {
        asked.Dispatch();
        _rig.Step(30);
        bool opened = UiView.DialogManager!.GetCurrentDialogType() == DialogType.Payment;
        // Closed at once, or the dialog would still be the current one at the next call.
        UiView.DialogManager.CloseAll(immediate: true);
        return opened;
    }

    [Fact]
    public void Daily_offer_comes_once_a_day_to_its_test_group()
    {
        var daily = Get<UiShowDailyShopOfferSignal>();
        SwitchOn(FeatureFlags.DISPLAY_SHOP_DAILY);
        // The flag alone is not enough: the player is not yet in the test group.
        Assert.False(Opens(daily));

        var groups = new Resp.CohortiaTestGroups();
        groups.testGroups.Add(new() { test = CohortiaActiveTests.DailyShop.TEST_NAME, group = CohortiaActiveTests.DailyShop.ACCESS_DAILY_SHOP_GROUP });
        Get<CohortiaModel>().Update(groups);
        // The calls run from left to right; the first uses up the offer of the day, so the second
        // opens nothing.
        Assert.Equal([true, false], [Opens(daily), Opens(daily)]);

        // Moving the last offer back to yesterday has the effect of a new day.
        Get<ITvPlayerPrefs>().LastShopOfferDay = DateTime.Today.AddDays(-1);
        Assert.True(Opens(daily));
    }

    [Theory]
    [InlineData(false, true)]
    [InlineData(true, false)]
    [InlineData(false, false, FeatureFlags.DISABLE_SHOP)]
    public void Own_offer_comes_until_it_has_been_seen(bool isSeen, bool opens, params string[] flags)
    {
        SwitchOn(flags);
        // The end at int.MaxValue keeps the offer from running out, so only isSeen and the flags
        // decide.
        Get<TargetedOfferModel>().Initialize([new() { viewedByUser = isSeen, product = new() { endsAt = int.MaxValue, quantityPerPlayer = 1 } }]);
        Assert.Equal(opens, Opens(Get<UiShowTargetedOfferSignal>()));
    }
}
