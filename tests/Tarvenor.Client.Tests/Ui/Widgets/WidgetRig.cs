/*
 * Sets up the scene that widget tests build on. The constructor prepares the English language, an
 * event system and a canvas with a raycaster, which clicks and drags need. Tests of widgets that
 * read game data call WithPlayer before they build anything, and reach models and signals through
 * Get.
 */
using Tarvenor.Engine.Testing;
using Tarvenor.Frame.Devices;
using Tarvenor.Frame.Locales;
using Tarvenor.Frame.StartupData;
using Tarvenor.Gallery.Samples;
using Tarvenor.Injection;
using Tarvenor.Server.StaticData;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Client.Tests.Ui.Widgets;

/// <summary>A canvas with simulated input, and the English texts.</summary>
sealed class WidgetRig : IDisposable
{
    public WidgetRig()
    {
        VexelCultureInfo.SetCurrentCultureFromLocalizationLanguage("en");
        new LoadLanguageCommand().Execute();
        new SceneObject("Events").Add<EventSystem>();
        Canvas = new("Canvas", rect: true);
        Canvas.Add<Canvas>();
        Canvas.Add<Raycaster>();
    }

    /// <summary>
    /// Initialised before the constructor body runs, so the engine is there when the first scene
    /// object is made.
    /// </summary>
    public TestRig Rig { get; } = new();
    public SceneObject Canvas { get; }

    /// <summary>Adds the server's definitions and the sample player, for views that read data.</summary>
    public WidgetRig WithPlayer()
    {
        Rig.With(GameAssemblies.All);
        // The sample's clock stands still, so time-based data doesn't drift during a test.
        new SceneObject("Sample").Add<SampleLogin>(l => l.m_clockRuns = false);
        new SceneObject("UI manager").Add<UiManager>();
        Get<StartupDataModel>().Initialize(StaticDataBuilder.Build(new(1)), "");
        return this;
    }

    public static T Get<T>() where T : class => Context.Root!.Binder.Get<T>();

    public void Dispose() => Rig.Dispose();
}
