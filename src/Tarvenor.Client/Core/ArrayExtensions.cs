namespace Tarvenor.Core;

/// <summary>For arrays that may be missing or empty.</summary>
public static class ArrayExtensions
{
    public static T? GetArrayItemOrNull<T>(this T[]? array, int idx) => array != null && idx >= 0 && idx < array.Length ? array[idx] : default;

    /// <summary>One after the other. None if all are empty.</summary>
    public static T[]? Merge<T>(params T[][] arrays) => arrays.SelectMany(array => array).ToArray() is { Length: > 0 } all ? all : null;
}
