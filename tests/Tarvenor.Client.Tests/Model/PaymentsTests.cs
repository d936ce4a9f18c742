/*
 * Checks the order of the shop's offers and the small display rules around them. The first test
 * sends a catalogue to TvPaymentModel, converts it and reads the offers back; the others call
 * static helpers that split names, format the old price and choose the picture mode.
 */
using Tarvenor.Model.Payments;
using Tarvenor.Ui.Screens.Payments;
using static Tarvenor.Proto.Response.PaymentProductSource;

namespace Tarvenor.Client.Tests.Model;

/// <summary>Tests how the client interprets the shop's catalogue.</summary>
public sealed class PaymentsTests : IDisposable
{
    readonly FeatureRig _rig = new();

    public void Dispose() => _rig.Dispose();

    /// <summary>Each product is written as its end, its maximum quantity and its ankhs. An end or quantity of 0 means none, and is sorted last.</summary>
    [Theory]
    [InlineData("500/0/1 300/0/1 0/0/1", "300/0/1 500/0/1 0/0/1")]
    [InlineData("0/0/1 0/2/1 0/1/1", "0/1/1 0/2/1 0/0/1")]
    [InlineData("0/0/100 0/0/50 0/3/900", "0/3/900 0/0/50 0/0/100")]
    public void What_ends_first_comes_first(string sent, string shown)
    {
        var model = _rig.Get<TvPaymentModel>();
        model.UpdateProductList(new()
        {
            tag = "CM_EPIC",
            product = [.. sent.Split(' ').Select(text => text.Split('/').Select(int.Parse).ToArray()).Select(numbers => new Resp.PaymentProduct
            {
                source = PaymentProductSource_GAME_DEFINED_OFFERS,
                endsAt = numbers[0],
                quantityPerPlayer = numbers[1],
                additionalInfo = new() { amount = numbers[2], price = 1 },
            })],
        });
        // The update only hands over the raw list. The conversion has to come before the products
        // are read.
        model.ConvertProducts();
        Assert.Equal(shown, string.Join(' ', model.GetOfferProducts("CM_EPIC").Select(p => $"{p.m_endsAt}/{p.m_quantityPerPlayer}/{p.m_ankhs}")));
        // The source makes these products offers, so they must not show up among the ankh products
        // or under another shop's tag.
        Assert.Empty(model.GetAnkhProducts("CM_EPIC"));
        Assert.Empty(model.GetOfferProducts(TvPaymentModel.SHOP_TAG_DEFAULT));
    }

    /// <summary>
    /// The cut goes back to the last space that fits: 12 characters reach into "ANKHS", so the big
    /// part ends after "OF". If not even the first word fits, everything goes into the small part.
    /// A name that fits as a whole is not split.
    /// </summary>
    [Theory]
    [InlineData("POUCH", 5, "POUCH", "")]
    [InlineData("HANDFUL OF ANKHS", 12, "HANDFUL OF", "ANKHS")]
    [InlineData("HANDFUL OF ANKHS", 8, "HANDFUL", "OF ANKHS")]
    [InlineData("HANDFUL OF ANKHS", 4, "", "HANDFUL OF ANKHS")]
    [InlineData("HANDFUL OF ANKHS", 0, "", "HANDFUL OF ANKHS")]
    public void Names_are_split_between_words(string name, int fittingChars, string big, string small) =>
        Assert.Equal((big, small), UiPaymentAnkhDealsTextFormatter.SplitString(name, fittingChars));

    /// <summary>
    /// The digits of the new price are replaced and the currency stays on its side, with or without
    /// a space. Whole amounts get no decimals, and an original price of 0 shows nothing.
    /// </summary>
    [Theory]
    [InlineData("€5", 19.5f, "€19.5")]
    [InlineData("€5", 20f, "€20")]
    [InlineData("4,99 €", 20f, "20 €")]
    [InlineData("5", 20f, "20")]
    [InlineData("", 20f, "20")]
    [InlineData("€5", 0f, "")]
    public void An_old_price_has_the_currency_of_the_new_one(string price, float original, string shown) =>
        Assert.Equal(shown, UiPaymentOfferEntry.FormatOriginalPrice(price, original));

    /// <summary>
    /// In a tagged shop the first of several entries carries the picture, unless a banner already
    /// does. A single entry there is shown as in an ordinary shop.
    /// </summary>
    [Theory]
    [InlineData("", false, 3, "Default Default Default")]
    [InlineData("GUARDIAN", false, 3, "WithSeparator NoImage NoImage")]
    [InlineData("GUARDIAN", false, 1, "Default")]
    [InlineData("CM_EPIC", true, 2, "NoImage NoImage")]
    public void Special_shops_show_one_picture_at_most(string tag, bool hasBanner, int count, string modes) =>
        Assert.Equal(modes, string.Join(' ', Enumerable.Range(0, count).Select(i => UiPaymentOfferList.ModeOf(i, count, tag, hasBanner))));
}
