namespace Tarvenor.Vocabulary;

/// <summary>Where an item is sold.</summary>
public enum UiItemStoreType
{
    Invalid = 0,
    Default = 1,
    AllianceShop = 2,
    AllianceSupplier = 3,
}
