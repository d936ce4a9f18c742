/*
 * Builds the login screen and wires its parts to a UiLogin. The static Build makes the canvas and
 * the view, then hands the view to the Add helpers, each of which creates one area and assigns the
 * fields belonging to it. Nothing is switched between login, waiting and loading here; UiLogin
 * does that later through the objects stored in its fields. The scene builder's own entry point
 * runs the same Build as a single step.
 */
using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Ui.Screens.Logins;

/// <summary>The login screen, which is the loading screen, too.</summary>
[SceneBuilder("Screen.Login")]
sealed class LoginScene : ISceneBuilder
{
    /// <summary>Where the name of the game ends, and where the progress begins.</summary>
    const float LOGO_FOOT = 248, PROGRESS_TOP = 824, PANEL_TOP = 344, PANEL_WIDTH = 640;
    /// <summary>Seconds until the one of the start is over.</summary>
    const float JINGLE = 4;

    /// <summary>
    /// As an iterator it builds nothing until the caller asks for the first value. The whole screen
    /// is then made in one go, and the 1 comes after it.
    /// </summary>
    IEnumerable<float> ISceneBuilder.Build(SceneBuild b)
    {
        Build(b);
        yield return 1;
    }

    internal static SceneObject Build(SceneBuild b)
    {
        SceneTexts.Need();
        var canvas = b.ScreenCanvas();
        var screen = canvas.Box("Login");
        screen.OpensAndCloses<UiOverlay>();
        var login = screen.Add<UiLogin>();
        login.m_background = AddBackground(screen);
        login.m_tarvenorLogo = AddLogo(screen);
        AddLoading(screen, login);
        AddMenu(screen, login);
        screen.Music(GameTrack.Login, JINGLE);
        login.m_versionText = screen.Text("", Theme.Label, Align.MiddleRight, "Version");
        login.m_versionText.SceneObject.Rect!.Hang(new(1, 0), new(1, 0), new(1, 0), new(-24, 24), new(256, 24));
        login.m_quillmareLogo = screen.Text("QUILLMARE", Theme.Label, Align.MiddleLeft, "Maker").SceneObject;
        login.m_quillmareLogo.Rect!.Hang(new(0, 0), new(0, 0), new(0, 0), new(24, 24), new(256, 24));
        // The order must follow the numbers of ScreenPurpose, because SetScreenPurpose uses them
        // as an index: 0 for the login, 1 for the city, 2 for the map.
        login.m_screenSetups = [Setup("Login", "", maker: true), Setup("To the city", UiLogin.TO_CITY), Setup("To the map", UiLogin.TO_MAP)];
        // This is only stored here. When it runs, it needs the setups assigned above, since
        // SetScreenPurpose reads from that list.
        canvas.Add<OpensAlone>(a => a.Fill = () =>
        {
            login.SetScreenPurpose(UiLogin.ScreenPurpose.Login);
            login.ShowLogin();
        });
        return canvas;
    }

    /// <summary>
    /// An empty key switches the loading text off, as for the login. The setups differ only in
    /// name, loading text and maker's mark; the picture part keeps its default, the whole picture.
    /// </summary>
    static ScreenSetup Setup(string name, string loadingText, bool maker = false) => new()
    {
        m_name = name,
        m_showTarvenorLogo = true,
        m_showLoadingIndicator = true,
        m_showLoadingText = loadingText.Length > 0,
        m_loadingTextlocalizationKey = loadingText,
        m_showProgressText = true,
        m_showTip = true,
        m_showQuillmareLogo = maker,
    };

    static RawImage AddBackground(SceneObject screen)
    {
        const float ratio = 16 / 9f;
        screen.Plate(Looks.Plain(Theme.Night900), stopsPointer: true);
        var frame = screen.Box("Background");
        frame.Add<RectMask>();
        var picture = frame.Box("Picture");
        // The picture keeps 16:9 and grows until it covers the frame, and the mask cuts off the
        // rest. A frame of 1440 by 1080 gets a picture 1920 wide, of which 480 are hidden.
        picture.Add<AspectFitter>(f => (f.Mode, f.Ratio) = (AspectMode.EnvelopeParent, ratio));
        var image = picture.Add<RawImage>(i => (i.Texture, i.PointerTarget) = (BuiltIn.Load<Texture>("pictures/river_city"), false));
        // Without the picture the image is made clear, so that the dark plate behind it shows.
        if (image.Texture == null) image.Color = Color.Clear;
        frame.Box("Shade").Plate(Looks.Shade);
        return image;
    }

    static SceneObject AddLogo(SceneObject screen)
    {
        var logo = screen.Logo();
        // Hang sets the size as well, so the logo's own size is read first and passed back in.
        var size = logo.Rect!.Size;
        // The pivot is at the bottom of the logo, so its foot stays 248 below the top edge,
        // however tall the logo is.
        logo.Rect.Hang(new(0.5f, 1), new(0.5f, 1), new(0.5f, 0), new(0, -LOGO_FOOT), size);
        return logo;
    }

    static void AddLoading(SceneObject screen, UiLogin login)
    {
        var loading = screen.Column(Theme.Tight, name: "Loading");
        loading.Rect!.Hang(new(0.5f, 1), new(0.5f, 1), new(0.5f, 1), new(0, -PROGRESS_TOP), new(960, 208));
        login.m_loadingOverlay = loading;
        login.m_loadingText = loading.Text("", Theme.Subtitle, Align.MiddleCenter, "Loading text");
        login.m_progressText = loading.Text("", Theme.Subtitle, Align.MiddleCenter, "Progress text");
        var bar = loading.Bar(0, Theme.Gold400, "");
        // The progress component sits on the column and not on the bar, so hiding the bar as the
        // loading indicator leaves the component's object active.
        login.m_loadingProgress = loading.Add<UiLoadingProgress>(p => p.m_bar = bar);
        login.m_loadingIndicator = bar.SceneObject;
        var hint = loading.Lines("", Theme.Quiet, 2, Align.UpperCenter, "Hint");
        login.m_tip = hint.SceneObject;
        // The hints sit on the very object that the view switches as its tip, so showing or hiding
        // the tip also starts or stops them.
        hint.SceneObject.Add<UiLoadingHints>(h => h.m_hintText = hint);
    }

    static void AddMenu(SceneObject screen, UiLogin login)
    {
        var menu = screen.Box("Menu");
        // One group holds both the login dialog and the waiting panel, so a single alpha fades
        // whichever is shown.
        login.m_mainMenuOverlay = menu.Add<CanvasGroup>();
        AddDialog(menu, login);
        var waiting = Place(menu, "Waiting").TitledPanel(UiTextTools.Localize("base.errors.headline"), Align.MiddleCenter);
        login.m_waitingDialog = waiting.Panel.Transform.Parent!.SceneObject;
        login.m_waitingText = waiting.Content.Text("", Theme.Body, Align.MiddleCenter, "Waiting text");
    }

    static void AddDialog(SceneObject menu, UiLogin login)
    {
        var panel = Place(menu, "Dialog").TitledPanel(UiTextTools.Localize("base.login.title"), Align.MiddleCenter);
        // The object around the panel is what the view shows and hides, not the panel alone.
        login.m_loginDialog = panel.Panel.Transform.Parent!.SceneObject;
        var content = panel.Content;
        login.m_hosts = content.Drop("localhost");
        login.m_host = content.Input(UiTextTools.Localize("base.login.host"), Sign.House);
        login.m_userName = content.Input(UiTextTools.Localize("base.login.user"), Sign.Player);
        login.m_password = content.Input(UiTextTools.Localize("base.login.password"), Sign.Lock);
        login.m_password.ContentType = ContentType.Password;
        login.m_masterToggle = content.Toggle(UiTextTools.Localize("base.login.master"), on: true);
        content.Box("Gap").Sized(height: Theme.Gap);
        login.m_okButton = content.Button(ButtonKind.Green, UiTextTools.Localize("base.login.enter"), height: Theme.FootButton);
    }

    static SceneObject Place(SceneObject menu, string name)
    {
        var place = menu.Box(name);
        // The place reaches from 344 below the top to the foot of the canvas. Its layout puts the
        // panel at the upper edge, so both panels begin at the same height whatever they contain.
        place.Rect!.Hang(new(0.5f, 1), new(0.5f, 1), new(0.5f, 1), new(0, -PANEL_TOP), new(PANEL_WIDTH, Theme.CanvasHeight - PANEL_TOP));
        place.Add<VerticalLayout>(l => l.ChildAlign = Align.UpperCenter);
        return place;
    }
}
