/*
 * Keeps the number of chosen stars and turns it into a rating or a cancellation. Each Open sets it
 * back to 0, which also disables the rate button until a star is clicked. Both ways out update the
 * preferences and log the outcome before they close the box.
 */
using Tarvenor.Frame.Prefs;
using Tarvenor.Services.Markets;
using Tarvenor.Services.Trackers;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Framework.Boxes;

/// <summary>Asks for a rating of the game. A good rating leads to the public review page.</summary>
public sealed class UiRatingMessageBox : UiSpecialMessageBox
{
    [Authored] public UiButton m_cancelButton, m_rateButton;
    [Authored] public UiStarButton[] m_starButtons = [];
    int m_stars;

    [Inject] public ITvPlayerPrefs TvPlayerPrefs { get; set; }

    public override void Open()
    {
        base.Open();
        ShowStars(0);
    }

    protected override void OnWake()
    {
        base.OnWake();
        // The position in the array is the rating: the third star has index 2 and gives 3, and
        // ShowStars(3) then selects the indices 0 to 2. The array must therefore be in the order
        // of the screen.
        foreach (var star in m_starButtons) star.OnClicked += chosen => ShowStars(Array.IndexOf(m_starButtons, chosen) + 1);
        m_cancelButton.SetClickCallback(_ => DoCancel());
        m_rateButton.SetClickCallback(_ => OnRateClicked());
    }

    /// <summary>
    /// A tap beside the box counts as a cancellation and is recorded like one, where the base class
    /// would just close.
    /// </summary>
    protected override void OnTapBeside() => DoCancel();

    void ShowStars(int stars)
    {
        m_stars = stars;
        for (int i = 0; i < m_starButtons.Length; i++) m_starButtons[i].SetSelected(i < stars);
        m_rateButton.SetEnabled(stars > 0);
    }

    bool OnRateClicked()
    {
        // Just the redirection depends on the limit. With a limit of 4, a rating of 3 is still
        // stored and logged, but does not start the service.
        if (m_stars >= Data.StartupDataModel.GetRatingRequiredStarsForStoreRedirection()) AppRatingService.Start();
        TvPlayerPrefs.AlreadyRated = true;
        LuminaAnswers.LogSuccessRating(m_stars);
        Close();
        return true;
    }

    bool DoCancel()
    {
        TvPlayerPrefs.RatingCancelledCount++;
        TvPlayerPrefs.RatingGuardianCount = Data.GuardianDataProvider.GetOwnedGuardiansCount();
        LuminaAnswers.LogCancelledRating();
        Close();
        return true;
    }
}
