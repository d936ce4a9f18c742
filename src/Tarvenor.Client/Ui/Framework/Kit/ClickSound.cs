using Tarvenor.Services.Sounds;

namespace Tarvenor.Ui.Framework.Kit;

/// <summary>Plays the click sound for a control that has no `UiButton`.</summary>
public sealed class ClickSound : Component, IPointerClick
{
    [field: Authored] public GameSound Sound { get; set; } = GameSound.Switch;

    public void OnPointerClick(PointerEvent e)
    {
        if (Get<Selectable>() is { IsInteractable: true }) GameSounds.Play(Sound);
    }
}
