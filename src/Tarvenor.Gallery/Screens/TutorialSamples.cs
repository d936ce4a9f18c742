/*
 * Builds a small city scene with a tutorial layer and drives that layer as the game would. Fill
 * lays out the picture, top bar and side panel, then hands the layer's view and the green button
 * to Step. On its first frame Step dispatches two dialog actions through the view's signal, then
 * highlights the button.
 */
using Tarvenor.Gallery.Samples;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Hud;
using Tarvenor.Ui.Screens.Tutorials;

namespace Tarvenor.Gallery.Screens;

/// <summary>The speaker, and the arrow that points at a button.</summary>
[SceneBuilder("Hud.Tutorial")]
sealed class TutorialSample : SampleScreen
{
    protected override void Fill(SceneObject canvas)
    {
        canvas.Add<RawImage>(i => (i.Texture, i.PointerTarget) = (BuiltIn.Load<Texture>("pictures/river_city"), false));
        TopBarBuilder.Build(canvas);
        var panel = canvas.SidePanel("Farm");
        panel.Content.Section("What it costs");
        var foot = panel.Content.Shares(Theme.FootButton);
        var target = foot.Button(ButtonKind.Green, "Build").SceneObject.Share();
        var view = TutorialLayerBuilder.Build(canvas);
        canvas.Add<Step>(s => (s.View, s.Target) = (view, target));
    }

    /// <summary>Waits for the view to be ready, as a real step does.</summary>
    sealed class Step : Component
    {
        /// <summary>
        /// Both properties are null until the callback in Fill sets them, so nothing may read them
        /// earlier than the first frame.
        /// </summary>
        public TutorialView View { get; set; } = null!;
        public SceneObject Target { get; set; } = null!;

        protected override void OnFirstFrame()
        {
            Perform(TutorialActionEnum.SystemShowCharacterDialog, "", "welcome_1");
            Perform(TutorialActionEnum.SystemShowTextDialog, "bottom", "map_1", "400");
            View.m_tutorialDialogButton.SetActive(true);
            View.Highlight(Target, isUi: true, angle: 0);
        }

        void Perform(TutorialActionEnum name, params string[] parameters)
        {
            // The action travels as the enum member's name, so renaming a member changes the
            // string that is dispatched.
            var action = new Resp.TutorialAction { action = $"{name}" };
            action.@params.AddRange(parameters);
            View.TutorialActionSignal.Dispatch(action);
        }
    }
}
