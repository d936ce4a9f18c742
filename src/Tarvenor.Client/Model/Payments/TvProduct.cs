namespace Tarvenor.Model.Payments;

/// <summary>A product of the shop: ankhs, or a bundle of rewards. What ends first comes first, then what is scarcest, then what gives fewest ankhs.</summary>
public sealed class TvProduct : IComparable<TvProduct>
{
    public string m_storeId = "";
    public string m_backendId = "";
    public int m_ankhs;
    public string m_localizedPrice = "";
    public bool m_isOffer;
    public long m_startsAt;
    /// <summary>0 for always.</summary>
    public long m_endsAt;
    /// <summary>0 without a limit.</summary>
    public int m_quantityPerPlayer;
    public int m_bought;
    public List<Resp.Reward> m_rewards = [];
    public List<Resp.PaymentProductGift> m_gifts = [];
    public PresentationData m_presentationData = new();

    public bool IsLimited() => m_endsAt >= 1 || m_quantityPerPlayer > 0;

    public int CompareTo(TvProduct? other)
    {
        if (other == null) return 1;
        if (m_endsAt != other.m_endsAt) return CompareOptionalValue(m_endsAt, other.m_endsAt);
        return m_quantityPerPlayer != other.m_quantityPerPlayer
            ? CompareOptionalValue(m_quantityPerPlayer, other.m_quantityPerPlayer)
            : m_ankhs.CompareTo(other.m_ankhs);
    }

    /// <summary>Ascending, but with 0 last, because 0 means "none".</summary>
    public static int CompareOptionalValue(long left, long right) =>
        left == right ? 0
        : left == 0 ? 1
        : right == 0 ? -1
        : left.CompareTo(right);

    /// <summary>How the shop advertises it. Names are text keys, each with a text for clients that lack the key.</summary>
    public sealed class PresentationData
    {
        /// <summary>A whole number, or the key of a text.</summary>
        public string? m_percentOff;
        public int m_worthDiamondsAmount;
        public string? m_bannerLocaKey;
        public string? m_nameLocaKeyA, m_nameLocaKeyB;
        public string? m_nameFallbackA, m_nameFallbackB;
        public string? m_colorScheme;
        /// <summary>Shown struck out; 0 for none.</summary>
        public float m_originalPrice;
    }
}
