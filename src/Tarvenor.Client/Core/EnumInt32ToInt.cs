using System.Runtime.CompilerServices;

namespace Tarvenor.Core;

/// <summary>The number of a member, for code that does not know its enumeration. Nothing is boxed.</summary>
public static class EnumInt32ToInt
{
    /// <summary>Throws for an enumeration that has not 32 bits.</summary>
    public static int Convert<TEnum>(TEnum value) where TEnum : struct, Enum => Unsafe.BitCast<TEnum, int>(value);
}
