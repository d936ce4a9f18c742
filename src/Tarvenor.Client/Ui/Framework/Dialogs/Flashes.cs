namespace Tarvenor.Ui.Framework.Dialogs;

/// <summary>The animation that flashes a modal window's buttons when the player clicks outside of it.</summary>
public static class Flashes
{
    const string REST = "Rest", FLASH = "Flash", TRIGGER = "start";
    const float SECONDS = 0.35f, LARGER = 1.06f;

    static readonly int s_triggerStartHash = Animator.Hash(TRIGGER);

    static AnimatorController Controller { get; } = new AnimatorController("Flashes")
        .Add(REST)
        .Add(FLASH, new AnimationClip(FLASH, SECONDS).Track<SceneObject>("", Beat(), static (o, value) => o.Transform.LocalScale = new(value, value, 1)))
        .GoFromAny(FLASH, When.Trigger(TRIGGER))
        .GoAtEnd(FLASH, REST);

    /// <summary>Adds the animator that plays the flash.</summary>
    public static Animator CanFlash(this SceneObject o) => o.Add<Animator>(a => a.Controller = Controller);

    public static void Flash(this Animator animator) => animator.SetTrigger(s_triggerStartHash);

    /// <summary>A scale curve with two pulses.</summary>
    static Curve Beat() => new(new(0, 1), new(SECONDS / 4, LARGER), new(SECONDS / 2, 1), new(SECONDS * 3 / 4, LARGER), new(SECONDS, 1));
}
