using System.Collections;

namespace Tarvenor.Gallery.Effects;

/// <summary>Deactivates a button for a second when it is clicked, as if it had closed its dialog.</summary>
sealed class HideForASecond : Component
{
    [Authored] public Button Button;

    protected override void OnFirstFrame() => Button.Clicked += () => GetInParents<Canvas>(inactive: true)!.StartCoroutine(Hide());

    IEnumerator Hide()
    {
        yield return null;      // the other listeners get the click first
        SceneObject.SetActive(false);
        yield return new WaitSeconds(1);
        SceneObject.OrNone()?.SetActive(true);
    }
}
