using Tarvenor.Engine.Testing;
using Tarvenor.Frame.Devices;
using Tarvenor.Frame.Locales;

namespace Tarvenor.Client.Tests.Ui.Widgets;

/// A canvas that a player can work with, and the English texts.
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

    public TestRig Rig { get; } = new();
    public SceneObject Canvas { get; }

    public void Dispose() => Rig.Dispose();
}
