/*
 * Fills the hint line of the loading screen. PostConstruct counts the numbered hints in the
 * localization, and OnEnabled then chooses: the first hint for a player who has not been in the
 * city yet, otherwise a coroutine that draws random ones until the object is disabled. For such a
 * newcomer a listener waits for the city scene and sets the stored flag.
 */
using System.Collections;
using Tarvenor.Frame;
using Tarvenor.Frame.Application;
using Tarvenor.Frame.Locales;
using Tarvenor.Frame.Prefs;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.Logins;

/// <summary>Tells newcomers how to begin, and everybody else something useful every few seconds.</summary>
public sealed class UiLoadingHints : UiView
{
    const string FIRST_HINT = "base.hints.firsthint", HINT = "base.hints.hint";

    [Authored] public Text m_hintText;
    [Authored] public float m_hintRotationInterval = 10;

    WaitSeconds m_waitForNextHint;
    int m_numLoadingHintsInLoca;

    [Inject] public SceneSwitchedSignal SceneSwitchedSignal { get; set; }
    [Inject] public ApplicationModel ApplicationModel { get; set; }
    [Inject] public ITvPlayerPrefs TvPlayerPrefs { get; set; }

    public override void PostConstruct()
    {
        // One wait object serves all rounds, so a change of the interval after this point has no
        // effect.
        m_waitForNextHint = new(m_hintRotationInterval);
        while (LocalizationManager.KeyExists(KeyOf(m_numLoadingHintsInLoca))) m_numLoadingHintsInLoca++;
        if (!TvPlayerPrefs.WasInCityAtLeastOnce) SceneSwitchedSignal.AddListener(OnSceneSwitched);
        base.PostConstruct();
    }

    protected override void PreDestruct() => SceneSwitchedSignal.RemoveListener(OnSceneSwitched);

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // Before PostConstruct is through, the hints are not counted and the wait does not exist,
        // so nothing may start yet.
        if (!PostConstructCompleted) return;
        if (!TvPlayerPrefs.WasInCityAtLeastOnce) m_hintText.Value = LocalizationManager.GetString(FIRST_HINT);
        else if (m_numLoadingHintsInLoca == 0) SceneObject.SetActive(false);
        else StartCoroutine(RotateHints());
    }

    protected override void OnDisabled() => StopAllCoroutines();

    /// <summary>
    /// Numbers have three digits and start at 000. Counting stops at the first gap: with 000, 001
    /// and 003 the count is 2, and 003 is not shown.
    /// </summary>
    static string KeyOf(int index) => $"{HINT}{index:000}";

    IEnumerator RotateHints()
    {
        while (true)
        {
            m_hintText.Value = LocalizationManager.GetString(KeyOf(Rng.Shared.Range(0, m_numLoadingHintsInLoca)));
            yield return m_waitForNextHint;
        }
    }

    void OnSceneSwitched()
    {
        // Other scenes leave the listener in place; the first arrival at this one sets the flag
        // and ends the listening.
        if (!ApplicationModel.CurrentSceneName.Equals(GameConfig.SCENE_ORBIT, StringComparison.OrdinalIgnoreCase)) return;
        TvPlayerPrefs.WasInCityAtLeastOnce = true;
        SceneSwitchedSignal.RemoveListener(OnSceneSwitched);
    }
}
