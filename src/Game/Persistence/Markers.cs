namespace Tormalyn;

// What a type or field is for, told to whoever reads the code. Nothing reads them while the game runs.

/// A root of what is saved.
public sealed class MetaAttribute : Attribute;

/// Has no key in saved games.
public sealed class IgnoreAttribute : Attribute;

/// Out of use.
public sealed class DeprecatedAttribute : Attribute;

/// Worth watching while the game runs.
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
