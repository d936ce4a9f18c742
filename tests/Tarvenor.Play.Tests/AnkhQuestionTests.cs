/*
 * Checks that displays of ankhs and food follow the stock: the look of a price, the text of the
 * purchase question and the mark of a full store. Set changes the stock on the server by command,
 * and Until waits for the client to show it. The purchase tests get their button from OpenOffer
 * and read the question through Message, which needs a message box in the current view.
 */
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud;
using Tarvenor.Ui.Hud.Unlocks;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Vocabulary;

namespace Tarvenor.Play.Tests;

/// <summary>Tests how prices and stocks are displayed before a purchase.</summary>
public sealed class AnkhQuestionTests : IDisposable
{
    readonly PlayRig _play = new();

    public AnkhQuestionTests() => _play.PlayUntilCity();

    public void Dispose() => _play.Dispose();

    static string Message => UiView.MessageBox!.Box.m_description.Value;
    static double Ankhs => UiView.Data.CityResourcesDataProvider.GetValue(UiResourceType.Ankh);

    [Fact]
    public void A_price_follows_the_stock_and_a_click_says_what_is_missing()
    {
        var hire = OpenOffer();
        Assert.False(hire.m_look.Unaffordable);
        // One ankh below the price of 100, which gives "You need 1 more"; exactly 100 is enough
        // further down.
        Set("ANKHS", 99);
        _play.Until(() => hire.m_look.Unaffordable, "shown that it costs too much");

        Click(hire);
        Assert.Equal("Buy: Second builder, 1 day\nThis costs 100 ankhs. You need 1 more.", Message);
        _play.Click("Cancel");
        Set("ANKHS", 100);
        _play.Until(() => !hire.m_look.Unaffordable, "shown that he can pay");
    }

    [Fact]
    public void The_question_names_the_purchase_and_is_asked_again_when_the_price_has_risen()
    {
        var hire = OpenOffer();
        Click(hire);
        Assert.Equal("Buy: Second builder, 1 day\nThis costs 100 ankhs. You have 500.", Message);

        // The open question still names 100 ankhs while the button behind it now costs 120.
        hire.SetCost(120, 0, includeRequiredResources: false);
        var box = UiView.MessageBox!.Box;
        box.CallbackButtonOptionA!(box);        // immediately, before the overlay updates its price
        _play.Run(1);
        Assert.Contains("This costs 120 ankhs.", Message);
        // The box is open again and the 500 ankhs are untouched, so agreeing to the old price has
        // bought nothing.
        Assert.Equal((true, 500), (box.IsOpen, Ankhs));
    }

    [Fact]
    public void A_full_store_is_marked_in_the_top_bar()
    {
        var food = _play.Rig.FindAll<UiStoreFullIndicator>().Single(indicator => indicator.m_resource == UiResourceType.Food);
        // Without this check, a mark that was there from the start would pass for the effect of
        // Set.
        Assert.False(_play.Sees("Full"));
        Set("FOOD", 50_000);
        _play.Until(() => food.m_mark.ActiveInHierarchy && _play.Sees("Full"), "shown the full store");
        Set("FOOD", 100);
        _play.Until(() => !_play.Sees("Full"), "rid of the mark");
    }

    UiInstantButton OpenOffer()
    {
        _play.Click("Get a second builder");
        _play.Run(1);
        return _play.Seen<UiPremiumUnlockOverlay>().m_buyButton;
    }

    void Click(UiInstantButton button)
    {
        _play.Rig.Click(button);
        _play.Run(0.5);
    }

    /// <summary>
    /// The amount replaces the stock and is not added to it: a city with 500 ankhs has 99 after
    /// Set("ANKHS", 99).
    /// </summary>
    void Set(string resource, int amount) =>
        _play.Command("resource/set", new Shr.ResourceItemList { items = [new() { resourceName = $"ResourceName_{resource}", amount = amount }] });
}
