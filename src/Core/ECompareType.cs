namespace Core;

/// <summary>How battle data compares a measured value (on the left) with the value in the data (on the right).</summary>
public enum ECompareType
{
    ECT_EQUAL = 1,
    ECT_NOT_EUQAL = 2,
    ECT_GREATER = 3,
    ECT_LESS = 4,
    ECT_GREATER_EQUAL = 5,
    ECT_LESS_EQUAL = 6,
}
