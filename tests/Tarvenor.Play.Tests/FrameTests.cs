/*
 * Covers what surrounds the game proper: the loading indicator, a long pause, feature flags,
 * graphics quality and asset bundles. The tests mostly dispatch signals or change models directly
 * instead of clicking, and then read the state of scene or loader. Those that need a session call
 * PlayUntilCity first, while the two bundle tests only initialise the asset loader.
 */
using Tarvenor.Frame;
using Tarvenor.Frame.Application;
using Tarvenor.Frame.FeatureFlags;
using Tarvenor.Frame.Options;
using Tarvenor.Frame.SceneSwitches;
using Tarvenor.Frame.StartupData;
using Tarvenor.Injection;
using Tarvenor.Services.Assets;
using Tarvenor.Ui.Framework.Views;
using static Tarvenor.Frame.Application.IndicatorHandleType;

namespace Tarvenor.Play.Tests;

/// <summary>Tests waiting, sleep mode and reduced graphics quality.</summary>
public sealed class FrameTests : IDisposable
{
    readonly PlayRig _play = new();

    public void Dispose() => _play.Dispose();

    [Fact]
    public void The_indicator_and_the_lock_on_swipes_go_with_their_last_holder()
    {
        _play.PlayUntilCity();
        bool swipes = true;
        _play.Get<TouchSwipeEnableSignal>().AddListener(on => swipes = on);
        var show = _play.Get<ShowLoadingIndicatorSignal>();
        (bool Shown, bool Swipes) State() => (_play.Rig.Find<MainView>("Main").m_loadingIndicator!.ActiveSelf, swipes);

        // Holders count by kind, not by call: Socket asks twice, yet a single release of Socket
        // below ends its hold. After Shop has let go, Socket alone keeps the indicator shown and
        // swipes locked.
        foreach (var kind in new[] { Socket, Socket, Shop }) show.Dispatch(true, kind);
        show.Dispatch(false, Shop);
        Assert.Equal((true, false), State());
        show.Dispatch(false, Socket);
        Assert.Equal((false, true), State());
        show.Dispatch(true, Shop);
        // Shop has not released its hold here, so only the reset can hide the indicator and free
        // the swipes.
        _play.Get<ResetLoadingIndicatorSignal>().Dispatch();
        Assert.Equal((false, true), State());
    }

    [Fact]
    public void After_a_night_of_sleep_the_player_stands_in_his_city_with_fresh_data()
    {
        _play.PlayUntilCity();
        var context = Context.Root;
        int looks = 0;
        _play.Get<ResponseDynamicStartupDataReceivedSignal>().AddListener(_ => looks++);

        _play.Get<GamePausedSignal>().Dispatch(true);
        // Eight hours, 28,800 seconds, pass in one jump while the game is paused, so the client
        // notices them only on its return.
        _play.Clock.Advance(8 * 3600);
        _play.Get<GamePausedSignal>().Dispatch(false);
        _play.Until(() => looks > 0, "up to date");
        _play.Run(20);
        // The same root context shows that no new login took place. The 20 seconds before leave
        // time for a superfluous second request, which would raise the count above 1.
        Assert.Equal((context, 1, true), (Context.Root, looks, _play.Application.IsFullConnectivity));
    }

    [Fact]
    public void The_game_server_offers_the_bundles_that_the_content_build_has_listed()
    {
        ClientSettings.Current = ClientSettings.Current with { RemoteAssetUrl = _play.Server.Url + "/AssetBundles" };
        AssetLoader.Instance.Initialize();
        var bundle = AssetLoader.Instance.LoadAssetBundle(AssetBundleConstants.GAME_ASSET_DATABASES_ASSET_BUNDLE, AssetBundleLocation.Remote);
        _play.Until(() => bundle.IsDone, "downloaded");
        // IsDone only ends the wait; the error message and the databases tell whether the download
        // succeeded.
        Assert.Equal("", bundle.ErrorMessage);
        Assert.NotEmpty(AssetLoader.Instance.LoadGameAssetDatabases());
    }

    [Fact]
    public void Switched_features_show_at_once_but_crafting_needs_a_new_login()
    {
        _play.PlayUntilCity();
        var door = new SceneObject("door");
        new SceneObject("switch").Add<FeatureFlagComponent>(c =>
        {
            c.m_featureName = FeatureFlags.APP_RATING;
            c.m_onlyShowWhenEnabled = [door];
        });
        // The component needs a step to hide the door at first. The update below is checked
        // without another step, so it has to act at once.
        _play.Step();
        Assert.False(door.ActiveSelf);

        _play.Get<FeatureFlagModel>().Update(new() { flag = FeatureFlags.APP_RATING, isActive = true });
        Assert.True(door.ActiveSelf);
        _play.Get<FeatureFlagModel>().Delete(new() { flag = FeatureFlags.ENABLE_CRAFTING });
        _play.Until(() => Context.Root == null, "logged out");
    }

    [Fact]
    public void A_flare_that_went_with_the_quality_comes_back_with_it()
    {
        _play.PlayUntilCity();
        var flare = new SceneObject("flare").Add<TvFlareSettings>().SceneObject;
        // The second true matters most: the flare is inactive by then and must still react to the
        // option.
        foreach (bool high in new[] { true, false, true })
        {
            _play.Get<OptionsModel>().SetOption(OptionsModel.Option.HighQuality, high);
            Assert.Equal(high, flare.ActiveSelf);
        }
    }

    [Fact]
    public void Bundles_that_are_asked_for_ahead_come_by_themselves()
    {
        var loader = AssetLoader.Instance;
        loader.Initialize();
        _play.Until(() => loader.IsManifestRead, "told which bundles there are");
        AssetBundleHelper.LoadMandatoryAssetBundles();
        _play.Until(() => loader.IsAssetBundleLoaded(AssetBundleConstants.UI_ON_DEMAND_ASSET_BUNDLE), "given the icons");
        // The mandatory bundles do not include the databases, so their later arrival is owed to
        // the background loading. The list of all bundles is known only after the manifest has
        // been read.
        Assert.False(loader.IsAssetBundleLoaded(AssetBundleConstants.GAME_ASSET_DATABASES_ASSET_BUNDLE));
        AssetBundleHelper.LoadAllAssetBundlesInBackground();
        _play.Until(() => loader.AssetBundlesInManifest.All(loader.IsAssetBundleLoaded), "given all");
    }
}
