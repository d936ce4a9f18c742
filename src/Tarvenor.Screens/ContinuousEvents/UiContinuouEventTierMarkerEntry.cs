using System.Collections;
using Tarvenor.Frame;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.ContinuousEvents;

/// <summary>A tier of an event with the points that it needs. A check mark pops up when the bar reaches it.</summary>
public sealed class UiContinuouEventTierMarkerEntry : UiListEntry
{
    [Inject] public IRoutineRunner RoutineRunner { get; set; }

    /// <summary>The styles of the texts, which are grey for tiers above the player's points.</summary>
    [Authored] public UiStyleSelector m_tierTextStyler, m_pointsValueStyler;
    [Authored] public Text m_tierText, m_requiredPoints;
    [Authored] public Image? m_optionalCheckMark;
    /// <summary>The duration of the check mark's animation, in seconds; 0 shows it at once.</summary>
    [Authored] public float m_spawnCheckMarkAnimationDuration;
    [Authored] public float m_spawnCheckMarkAnimationStartScale = 2, m_spawnCheckMarkAnimationStartAlpha;

    bool IsAnimated => m_spawnCheckMarkAnimationDuration > UiContinuousEvent.ONE_FRAME;

    public void Initialize(string eventId, int tier, long achievedPoints)
    {
        long required = Data.ContinuousEventsDataProvider.GetRequiredPointsForTierIndex(eventId, tier);
        bool isReached = achievedPoints >= required;
        m_tierText.Value = UiTextTools.Fill("base.events.tier", tier + 1);
        m_requiredPoints.Value = UiTextTools.FormatResourceValue(required);
        foreach (var styler in new[] { m_tierTextStyler, m_pointsValueStyler }) styler.SetType(isReached ? UiStyleType.Default : UiStyleType.Disabled);
        EnableCheckMark(isReached && !IsAnimated);
    }

    public void EnableCheckMark(bool isShown) => m_optionalCheckMark.OrNone()?.SceneObject.SetActive(isShown);

    public void SpawnCheckMark()
    {
        EnableCheckMark(true);
        if (IsAnimated && m_optionalCheckMark is { } mark) RoutineRunner.StartCoroutine(SpawnCheckMarkCo(mark));
    }

    IEnumerator SpawnCheckMarkCo(Image mark)
    {
        for (float done = 0; done < 1 && mark.Exists();)
        {
            done = Math.Min(1, done + Time.Delta / m_spawnCheckMarkAnimationDuration);
            float scale = Maths.Lerp(m_spawnCheckMarkAnimationStartScale, 1, done);
            mark.Transform.LocalScale = new(scale, scale, 1);
            mark.Color = mark.Color with { A = Maths.Lerp(m_spawnCheckMarkAnimationStartAlpha, 1, done) };
            yield return null;
        }
    }
}
