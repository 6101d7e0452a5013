namespace Tormalyn;

// What a type or field is for, told to whoever reads the code. Nothing reads them while the game runs.

/// <summary>A root of what is saved.</summary>
public sealed class MetaAttribute : Attribute;

/// <summary>Has no key in saved games.</summary>
public sealed class IgnoreAttribute : Attribute;

/// <summary>Out of use.</summary>
public sealed class DeprecatedAttribute : Attribute;

/// <summary>Worth watching while the game runs.</summary>
public sealed class ShowAttribute : Attribute;

public sealed class NoteAttribute(string value) : Attribute
{
    public string Value = value;
}

public enum DisplayTypes { None, Splitter }

public sealed class DisplayAttribute(DisplayTypes value) : Attribute
{
    public DisplayTypes Value = value;
}

public sealed class ParseCallbackAttribute : Attribute;
